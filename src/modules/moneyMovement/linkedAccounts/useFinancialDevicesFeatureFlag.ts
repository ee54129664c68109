import { useJsonFlag } from '@/core/flags/jsonFlags';

/** Whether bank accounts are listed as the financial-devices service knows them. */
export const useFinancialDevicesFeatureFlag = (): boolean =>
  useJsonFlag('financial-devices-enablements').some((name) => name === 'ALL' || name === 'FD-API');
