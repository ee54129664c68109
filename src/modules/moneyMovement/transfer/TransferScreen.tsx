export const TransferScreen = () => null;
