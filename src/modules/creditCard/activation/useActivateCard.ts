import { useEffect, useRef, useState } from 'react';
import { useModal } from '@/core/hooks/useModal';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCreditCards } from '@/domain/creditCard/useCreditCards';
import { useVGSActivateCardViaCvc } from './useVGSActivateCardViaCvc';
import './strings';

/** Activates the card in the customer's hands. `leave` runs at once for a card that is active already. */
export function useActivateCard(isCvcValid: boolean, leave: () => void) {
  const dispatch = useAppDispatch();
  const { physicalCard, isLoading, isError, refetch } = useCreditCards();
  const submit = useVGSActivateCardViaCvc();
  const runAlone = useOneAtATime();
  const [isActivating, setIsActivating] = useState(false);
  const success = useModal();

  // Activating it here makes it active too, and there the customer is told first.
  const wasSent = useRef(false);
  const isActive = physicalCard?.active === true;
  useEffect(() => {
    if (isActive && !wasSent.current) leave();
  }, [isActive, leave]);

  /** Only the reply may have been lost. */
  const isActiveByNow = async () => {
    const { data } = await refetch();
    return data?.cards.some(({ card_type, active }) => card_type === 'PHYSICAL' && active) === true;
  };

  const activate = () =>
    runAlone(async () => {
      let isDone = false;
      if (isCvcValid && physicalCard) {
        wasSent.current = true;
        setIsActivating(true);
        isDone = await submit(physicalCard.cc_card_id).then(() => true, isActiveByNow);
        setIsActivating(false);
      }
      if (isDone) {
        success.open();
        return;
      }
      // Without the card, trying again would lead nowhere.
      if (!physicalCard && isError) void refetch();
      dispatch(
        showErrorModal({
          headerText: templateTs1('creditCardActivateCardViaCvcError'),
          subheaderText: templateTs1('creditCardActivateCardViaCvcErrorSubheader'),
          buttonText: templateTs1('tryAgain'),
          product: 'CreditCard',
        }),
      );
    });

  return { activate, isActivating, isLoading, success };
}
