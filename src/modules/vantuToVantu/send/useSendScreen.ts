import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useLayoutEffect, useRef, useState } from 'react';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { createNavigationCloseButton } from '@/core/header/headerButtons';
import { screenOptions } from '@/core/header/navigationHeader';
import { templateTs1 } from '@/core/strings/templateTs1';
import { usePaymentInDoubt } from '@/domain/transfers/execution/usePaymentInDoubt';
import { describeRecipient, getHeaderSubtitle } from '@/domain/vantuToVantu/directory/recipients';
import type { VantuToVantuTransferRouteParams } from '../routes';
import { useStepUp } from '../stepUp/useStepUp';
import type { LogError, SendProgress } from './Payment';
import { useRecipient } from './useRecipient';
import { useSendForm } from './useSendForm';
import { useSendMoney } from './useSendMoney';
import './strings';

/** Everything that both generations of the screen show and do. */
export function useSendScreen(params: VantuToVantuTransferRouteParams, logError: LogError) {
  const { recipient, problem, hasFailed } = useRecipient(params);
  const person = recipient && describeRecipient(recipient);
  const form = useSendForm(recipient);
  const money = useSendMoney(person?.fullName ?? '', logError);
  const stepUp = useStepUp(money, logError);
  const { actionSheetRef, openSheet, closeSheet } = useSheet();
  const [check, setCheck] = useState<'due' | 'open' | 'passed'>('due');
  /** One opening of the sheet sends once, though it can be pressed again while it closes. */
  const maySend = useRef(false);

  function confirm() {
    maySend.current = true;
    openSheet();
  }

  function send() {
    if (!maySend.current) return;
    maySend.current = false;
    closeSheet();
    if (form.transfer) void money.send(form.transfer);
  }

  const isAppUser = recipient !== undefined && 'username' in recipient;
  const mustCheck = params.verifyRecipient && isAppUser && check !== 'passed';
  return {
    person,
    problem,
    form,
    progress: money.progress,
    inDoubt: usePaymentInDoubt({ to: 'people', isBusy: money.progress.stage !== 'Initial' }),
    hasFailed: hasFailed || form.hasFailed,
    address: person?.address ?? getHeaderSubtitle(params),
    goOn: mustCheck ? () => setCheck('open') : confirm,
    stepUp,
    recipientCheck:
      isAppUser && check === 'open'
        ? {
            recipient,
            onClose: () => setCheck('due'),
            onVerified() {
              setCheck('passed');
              confirm();
            },
          }
        : undefined,
    sheet: {
      actionSheetRef,
      source: params.source,
      transferAmount: form.keypad.amount,
      note: form.note,
      onChangeNote: form.setNote,
      onClearPress: () => form.setNote(''),
      onSendButtonPressed: send,
      disclaimer:
        person &&
        templateTs1(isAppUser ? 'sendToUserDisclaimer' : 'sendToPhoneDisclaimer', {
          name: person.fullName,
          address: person.address,
        }),
    },
  };
}

export type SendScreen = ReturnType<typeof useSendScreen>;

type Header = { title?: string; subtitle?: string; stage: SendProgress['stage'] };

/** Names the recipient. No way out works while a payment is on its way, so its end is seen. */
export function useSendHeader({ title, subtitle, stage }: Header) {
  const navigation = useNavigation();
  usePreventRemove(stage === 'Processing', () => {});
  useLayoutEffect(() => {
    const headerRight = createNavigationCloseButton({
      disabled: stage !== 'Initial',
      onPress: () =>
        navigation.navigate('MoveMoney', {
          screen: 'VantuToVantuExitModal',
          params: { isOnboardingFlow: false },
        }),
    });
    navigation.setOptions(screenOptions({ title: title || ' ', subtitle, headerRight }));
  }, [navigation, title, subtitle, stage]);
}
