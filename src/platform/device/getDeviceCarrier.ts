import { getCarrierNameAsync } from 'expo-cellular';

/** The name of the mobile carrier, empty without one. */
export const getDeviceCarrier = async (): Promise<string> => (await getCarrierNameAsync()) ?? '';
