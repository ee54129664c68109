import { useEffect, useEffectEvent, useRef } from 'react';
import { ConnectingPage } from '@/components/ConnectingPage';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetPlaidTokenQuery } from '@/domain/financialDevices/financialDevicesApi';
import { selectFinancialDevicesProductConfiguration } from '@/domain/financialDevices/financialDevicesSlice';
import type { BankLinkingOutcome } from '@/platform/bankLinking/bankLinking';
import { isConfirmedAlready, useBankSession } from '../useBankSession';
import '../strings';

export type LinkedBank = Extract<BankLinkingOutcome, { type: 'success' }>;

interface BankAccountPlaidTemplateProps {
  /** An account whose small deposits are to be confirmed. */
  financialDeviceId?: string;
  /** The bank is absent where there was nothing left to do there. */
  onSuccess: (publicToken: string, bank?: LinkedBank) => void;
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
    if (outcome.type === 'success') onSuccess(outcome.publicToken, outcome);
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
