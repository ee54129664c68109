import { useEffect, useEffectEvent, useRef } from 'react';
import { ConnectingPage } from '@/components/ConnectingPage';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetPlaidTokenQuery } from '@/domain/financialDevices/financialDevicesApi';
import { selectFinancialDevicesProductConfiguration } from '@/domain/financialDevices/financialDevicesSlice';
import { isConfirmedAlready, useBankSession } from '../useBankSession';
import '../strings';

interface BankAccountPlaidTemplateProps {
  /** An account whose small deposits are to be confirmed. */
  financialDeviceId?: string;
  onSuccess: (publicToken: string) => void;
  onExit: () => void;
  testID: string;
}

/** Waits for a session's token, then stands behind the session. */
export function BankAccountPlaidTemplate(props: BankAccountPlaidTemplateProps) {
  const { financialDeviceId, onSuccess, onExit, testID } = props;
  const { productColor } = useAppSelector(selectFinancialDevicesProductConfiguration);
  const { data, isError } = useGetPlaidTokenQuery({ financial_device_id: financialDeviceId });
  const openSession = useBankSession();
  const hasOpened = useRef(false);

  const open = useEffectEvent(async (linkToken: string) => {
    if (hasOpened.current) return;
    hasOpened.current = true;
    const outcome = await openSession(linkToken);
    if (outcome.type === 'success') onSuccess(outcome.publicToken);
    // Our back end may not have heard of it.
    else if (financialDeviceId && isConfirmedAlready(outcome)) onSuccess('');
    else onExit();
  });
  const linkToken = data?.link_token;
  useEffect(() => {
    if (linkToken) void open(linkToken);
  }, [linkToken]);

  // The error modal has said why.
  const leave = useEffectEvent(onExit);
  useEffect(() => {
    if (isError) leave();
  }, [isError]);

  return (
    <ConnectingPage
      label={templateTs1('plaidScreenLoading')}
      color={productColor}
      testID={`${testID}-layout`}
    />
  );
}
