/*
 * Joins the capture session, the form, the sending of the check and the list of checks in doubt
 * into one object for the screen. The form's check goes out with the session on confirmation, and
 * a refusal restarts the session. Checks in doubt come before a new deposit, unless the customer
 * puts one off.
 */
import { type NavigationProp, useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import { useChecksInDoubt } from '@/domain/checkDeposit/checkInDoubt';
import type { CheckDepositRoutes } from '../routes';
import { useCheckForm } from './useCheckForm';
import { useDepositCheck } from './useDepositCheck';
import { useRdcSession } from './useRdcSession';

/** Everything that the screen for depositing a check shows and does. */
export function useCheckDepositScreen({ isNew }: { isNew: boolean }) {
  const navigation = useNavigation<NavigationProp<CheckDepositRoutes>>();
  const pockets = useGetBankingPocketsQuery({ userId: useAppSelector(selectUserId) });
  const { session, hasFailed, restart } = useRdcSession();
  const form = useCheckForm(session);
  const { isBusy, isRetaking, deposit, findOut, checkAskedAbout, unansweredCheck, startAnew } =
    useDepositCheck({ isNew, onRefused: restart });
  const { checksInDoubt, isLoading } = useChecksInDoubt();
  // Ids of checks the customer has put off. They live only in this component, so a check still in
  // doubt turns up again when the screen is next mounted.
  const [putOff, setPutOff] = useState<string[]>([]);
  // The last one in the list that was not put off. With A and B in doubt, putting off B brings up
  // A.
  const latest = checksInDoubt.findLast(({ depositBatchId }) => !putOff.includes(depositBatchId));
  const pocketSheet = useSheet();
  const photoSheet = usePhotoSheet();
  const [isConfirming, setIsConfirming] = useState(false);
  const entered = { photos: form.photos, amount: form.keypad.amount };
  // What was last confirmed. After a refusal, the photos are compared by identity and the amount
  // by value, so a new photos object or another amount is needed to go on.
  const [sent, setSent] = useState<typeof entered>();
  // The bank would say the same of it again.
  const isUnchanged =
    isRetaking && sent?.photos === entered.photos && sent.amount === entered.amount;

  return {
    form,
    isBusy,
    hasFailed: hasFailed || (pockets.isError && pockets.data === undefined),
    restart: hasFailed ? restart : undefined,
    // Each check is in doubt for as long as it is on its way.
    checkInDoubt: checkAskedAbout ?? (isBusy ? undefined : latest),
    findOut,
    depositAnother:
      latest && latest.depositBatchId === unansweredCheck?.depositBatchId
        ? () => {
            // Only the check that the bank has left unanswered can be put off. The amount and
            // photos are cleared too, so that the next deposit does not start with those of this
            // check.
            setPutOff((others) => [...others, latest.depositBatchId]);
            startAnew();
            form.keypad.clearAmount();
            form.setPhotos({});
          }
        : undefined,
    canContinue: form.isAmountAllowed && !isLoading,
    openLimits:
      form.limitsData &&
      (() =>
        navigation.navigate('CheckDepositInfo', {
          infoId: 'limits-data',
          limitsData: form.limitsData,
        })),
    pocketSheet,
    photoSheet: {
      ...photoSheet,
      isRetaking,
      canContinue: form.check !== undefined && !isUnchanged,
      openTips() {
        photoSheet.leave();
        navigation.navigate('CheckDepositInfo', { infoId: 'photo-tips' });
      },
    },
    confirmation: {
      isOpen: isConfirming,
      open: () => setIsConfirming(true),
      close: () => setIsConfirming(false),
      // Leaving the sheet, instead of just closing it, makes it open again if the customer returns
      // from another screen, for example to retake a photo.
      confirm() {
        setIsConfirming(false);
        photoSheet.leave();
        setSent(entered);
        if (session && form.check) void deposit(session, form.check);
      },
    },
  };
}

/** Whoever leaves the sheet for another screen finds it open again on the way back. */
function usePhotoSheet() {
  const { actionSheetRef, openSheet, closeSheet } = useSheet();
  // A ref, because changing it must not cause a render.
  const isLeft = useRef(false);
  useFocusEffect(
    useCallback(() => {
      // useCallback matters here: with a new function on each render, the effect would run again
      // while the screen is in focus and reopen a sheet that leave had just closed.
      if (isLeft.current) openSheet();
      isLeft.current = false;
    }, [openSheet]),
  );
  return {
    actionSheetRef,
    open() {
      // Clears a mark left by an earlier leave, or a sheet that the customer then closes by hand
      // would reopen at the next focus.
      isLeft.current = false;
      openSheet();
    },
    leave() {
      isLeft.current = true;
      closeSheet();
    },
  };
}
