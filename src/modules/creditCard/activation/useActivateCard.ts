import { useEffect, useRef, useState } from 'react';
import { explainFailure } from '@/core/api/explainFailure';
import { useModal } from '@/core/hooks/useModal';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCreditCards } from '@/domain/creditCard/useCreditCards';
import './strings';

interface Options {
  canSubmit: boolean;
  submit: (cardId: string) => Promise<unknown>;
  refusedText: string;
  /** Runs at once for a card that is active already. */
  leave: () => void;
}

/** Activates the card in the customer's hands. */
export function useActivateCard({ canSubmit, submit, refusedText, leave }: Options) {
  const dispatch = useAppDispatch();
  const { physicalCard, isLoading, isError, refetch } = useCreditCards();
  const runAlone = useOneAtATime();
  const [isActivating, setIsActivating] = useState(false);
  const success = useModal();

  // Activating it here makes it active too, and there the customer is told first.
  const wasSent = useRef(false);
  const isActive = physicalCard?.active === true;
  useEffect(() => {
    if (isActive && !wasSent.current) leave();
  }, [isActive, leave]);

  const activate = () =>
    runAlone(async () => {
      setIsActivating(true);
      try {
        if (!canSubmit || !physicalCard) throw new Error('There is no card to activate');
        wasSent.current = true;
        await submit(physicalCard.cc_card_id);
        success.open();
      } catch (error) {
        // Without the card, trying again would lead nowhere.
        if (!physicalCard && isError) void refetch();
        const explanation = explainFailure(error, templateTs1('commandThingCard'), {
          headerText: templateTs1('creditCardActivateCardViaCvcError'),
          subheaderText: refusedText,
        });
        const buttonText = templateTs1('tryAgain');
        dispatch(showErrorModal({ ...explanation, buttonText, product: 'CreditCard' }));
      }
      setIsActivating(false);
    });

  return { activate, isActivating, isLoading, success };
}
