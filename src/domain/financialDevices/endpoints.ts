import type { FinancialDevice } from './FinancialDevice';

export const FINANCIAL_DEVICES_BASE_URL = 'financial-devices/v1';

export type FinancialDevicesArgs = {
  user_id: string;
  device_type: NonNullable<FinancialDevice['device_type']>[];
};

export type FinancialDevicesReply = { data: FinancialDevice[] };
