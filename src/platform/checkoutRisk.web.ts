/** Only phones are known to the service that checks card payments. */
export const publishRiskData = async (): Promise<string | undefined> => undefined;
