/** How far money sent abroad has come. */
export type GlobalTransferStatus = 'STARTED' | 'PENDING' | 'COMPLETED' | 'CANCELED';
