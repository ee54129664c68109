import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import {
  CHECKMARK_ANIMATION_DELAY_MS,
  CHECKMARK_ANIMATION_DELAY_WEB_MS,
} from '@/components/keypad/amountSheets';
import { useSpeedBumpDialog } from '@/core/dialogs/useSpeedBumpDialog';
import { useSuccessModal } from '@/core/dialogs/useSuccessModal';
import { toCurrencyFormat } from '@/core/format/currency';
import { leaveScreen } from '@/core/header/leaveScreen';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PaymentOutcome } from '@/domain/vantuToVantu/paymentOutcome';
import { isWeb } from '@/platform/os';
import type { Payment } from './Payment';
import './strings';

export type SendEnding =
  PaymentOutcome | 'canceled' | 'not canceled' | 'unknown' | 'too many attempts';

/** Tells the customer what became of a payment, and leaves the flow where nothing is left to do. */
export function useSendEndings(recipientName: string) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const toast = useToast();
  const { showDialog } = useSpeedBumpDialog();
  const leave = () => {
    if (navigation.isFocused()) leaveScreen(navigation, 'go-to-parent');
  };
  const { showSuccessModal } = useShowSuccessModal({ onFinished: leave });
  // The screen can't be left before it has been drawn as no longer busy.
  const [isLeaving, setIsLeaving] = useState(false);
  const leaveNow = useEffectEvent(leave);
  useEffect(() => {
    if (isLeaving) leaveNow();
  }, [isLeaving]);

  return ({ transfer }: Pick<Payment, 'transfer'>, ending: SendEnding) => {
    const text = (key: string) =>
      templateTs1(key, { amount: toCurrencyFormat(transfer.amount), name: recipientName }) ?? '';
    const mention = (header: string, subheader: string) =>
      toast.show({ header: text(header), subheader: text(subheader), product: 'Cash' });
    const warn = (header: string, subheader: string) =>
      dispatch(
        showErrorModal({
          headerText: text(header),
          subheaderText: text(subheader),
          product: 'Cash',
        }),
      );
    const leaveWith = (header: string, body: string) => {
      setIsLeaving(true);
      showDialog({
        icon: 'GenericHourglass',
        header: text(header),
        primaryBody: text(body),
        product: 'Cash',
        primaryButton: { text: text('ok') },
      });
    };

    switch (ending) {
      case 'sent':
        mention('sendSentHeader', 'sendSentText');
        return showSuccessModal();
      case 'unconfirmed':
        return leaveWith('sendUnconfirmedHeader', 'sendUnconfirmedText');
      case 'held':
        return leaveWith('sendHeldHeader', 'sendHeldText');
      case 'failed':
        return warn('transferNotMadeErrorHeader', 'sendFailedText');
      case 'too many attempts':
        return warn('transferNotMadeErrorHeader', 'sendTooManyAttemptsText');
      case 'canceled':
        return mention('sendCanceledHeader', 'sendCanceledText');
      case 'not canceled':
        return warn('sendNotCanceledHeader', 'sendNotCanceledText');
      case 'unknown':
        return warn('transferUnknownErrorHeader', 'sendCancelUnknownText');
    }
  };
}

/** Shows the check mark once the sheet has gone, and lets the screen go while it is covered. */
export function useShowSuccessModal({ onFinished }: { onFinished: () => void }) {
  const { show } = useSuccessModal();
  const [isArmed, setIsArmed] = useState(false);
  const handOff = useEffectEvent(() => {
    show();
    requestAnimationFrame(onFinished);
  });
  useEffect(() => {
    if (!isArmed) return;
    const wait = isWeb() ? CHECKMARK_ANIMATION_DELAY_WEB_MS : CHECKMARK_ANIMATION_DELAY_MS;
    const timer = setTimeout(() => handOff(), wait);
    return () => clearTimeout(timer);
  }, [isArmed]);
  return { showSuccessModal: () => setIsArmed(true) };
}
