import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { useToggleCardPan } from '@/components/cards/faces/useToggleCardPan';
import { useVgsShow } from '@/components/cards/reveal/useVgsShow';
import { explainFailure } from '@/core/api/explainFailure';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useRenewCreditCardNumberMutation } from '@/domain/creditCard/creditCardApi';
import type { CreditCardCard } from '@/domain/creditCard/endpoints';
import { useCreditCardAccountId } from '@/domain/creditCard/useCreditCardAccount';
import './strings';

/** Shows the number of the virtual card on its back, and gets a new one. The app itself never knows it. */
export function useVirtualCardNumber({
  cc_card_id: card_id,
  card_last_4: lastFour,
}: CreditCardCard) {
  const dispatch = useAppDispatch();
  const toast = useToast();
  const account_id = useCreditCardAccountId() ?? '';
  const { isCardPanShown, togglePan } = useToggleCardPan();
  const vault = useVgsShow(() =>
    toast.show({ header: templateTs1('creditCardNumberCopied'), product: 'CreditCard' }),
  );
  const [renew, { isLoading: isRenewing }] = useRenewCreditCardNumberMutation();
  const runAlone = useOneAtATime();

  const reveal = async () => {
    try {
      await vault.revealCardData(card_id);
    } catch {
      togglePan(false);
      const headerText = templateTs1('creditCardShowNumberFailedTitle');
      const subheaderText = templateTs1('creditCardShowNumberFailedText');
      dispatch(showErrorModal({ headerText, subheaderText, product: 'CreditCard' }));
    }
  };

  const toggle = (isShown: boolean) => {
    // The vault writes on the card's back, which has to be there.
    togglePan(isShown);
    if (isShown) runAlone(reveal);
  };

  const getNewNumber = () =>
    runAlone(async () => {
      togglePan(true);
      const submit = vault.requestNewCardNumber;
      const { error } = await renew({ account_id, card_id, lastFour, submit });
      if (error) {
        togglePan(false);
        const explanation = explainFailure(error, templateTs1('creditCardNumberThing'));
        dispatch(showErrorModal({ ...explanation, product: 'CreditCard' }));
        return;
      }
      toast.show({ header: templateTs1('creditCardNewNumberReady'), product: 'CreditCard' });
      // With the reply, the vault has written the new one.
      await reveal();
    });

  return { isCardPanShown, toggle, getNewNumber, isLoading: vault.isLoading || isRenewing };
}
