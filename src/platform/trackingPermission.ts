/** Only Apple's system asks customers whether they may be tracked. */
export const trackAttTrackingStatus = async (): Promise<void> => {};
export const requestAttTrackingPermission = async (): Promise<boolean> => false;
export const canRequestTrackingPermission = async (): Promise<boolean> => false;
