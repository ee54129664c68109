import { useState } from 'react';
import { useSelectFinancialDeviceSheet } from '@/components/financialDevices/useSelectFinancialDeviceSheet';
import type { AutopayType, CreditCardAutopay } from '@/domain/creditCard/endpoints';
import { useInitialFinancialDevice } from '@/domain/financialDevices/useFinancialDevices';

type Payment = Pick<CreditCardAutopay, 'autopay_type' | 'amount'>;

/** Paying all of it costs the least. */
const SUGGESTED: Payment = { autopay_type: 'BALANCE' };

/** What is to be paid, and from where: as saved, until the customer chooses otherwise. */
export function useAutopayForm(saved?: CreditCardAutopay) {
  const [chosen, setChosen] = useState<Payment>();
  const { autopay_type, amount } = chosen ?? saved ?? SUGGESTED;
  const { device, devices, isLoading } = useInitialFinancialDevice(saved?.financial_device_id);
  // An account that can't pay any more isn't replaced behind the customer's back.
  const isAsSaved = !saved || device?.financial_device_id === saved.financial_device_id;
  const picker = useSelectFinancialDeviceSheet({
    initialSelectedDevice: isAsSaved ? device : undefined,
    productConfiguration: 'CreditCard',
  });
  const deviceId = picker.selectedDevice?.financial_device_id;
  const otherAmount = autopay_type === 'CUSTOM' ? amount : undefined;
  return {
    autopayType: autopay_type,
    otherAmount,
    choose: (type: AutopayType, other?: number) =>
      setChosen({ autopay_type: type, ...(other !== undefined && { amount: other }) }),
    picker,
    isLoading,
    /** Autopay is on, and nothing will be paid. */
    isPayerGone: devices !== undefined && !isAsSaved && deviceId !== saved.financial_device_id,
    isComplete: deviceId !== undefined && (autopay_type !== 'CUSTOM' || Boolean(otherAmount)),
    isChanged:
      deviceId !== saved?.financial_device_id ||
      autopay_type !== saved?.autopay_type ||
      otherAmount !== (saved?.autopay_type === 'CUSTOM' ? saved.amount : undefined),
  };
}

export type AutopayForm = ReturnType<typeof useAutopayForm>;
