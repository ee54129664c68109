import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { useToggleCardPan } from '@/components/cards/faces/useToggleCardPan';
import { useVgsShow } from '@/components/cards/reveal/useVgsShow';
import { HALDEN_CREDIT_CARD_CARDS_CACHE_TAG } from '@/core/api/constants/haldenConstants';
import { invalidateHaldenTags } from '@/core/api/invalidateTags';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/** Shows the number of the virtual card on its back, and gets a new one. The app itself never knows it. */
export function useVirtualCardNumber(cardId: string) {
  const dispatch = useAppDispatch();
  const { show } = useToast();
  const { isCardPanShown, togglePan } = useToggleCardPan();
  const vault = useVgsShow(() =>
    show({ header: templateTs1('creditCardNumberCopied'), product: 'CreditCard' }),
  );
  const runAlone = useOneAtATime();
  const tellFailure = (headerText: string, subheaderText: string) =>
    dispatch(showErrorModal({ headerText, subheaderText, product: 'CreditCard' }));

  const toggle = (isShown: boolean) => {
    // The vault writes on the card's back, which has to be there.
    togglePan(isShown);
    if (!isShown) return;
    runAlone(async () => {
      try {
        await vault.revealCardData(cardId);
      } catch {
        togglePan(false);
        tellFailure(
          templateTs1('creditCardShowNumberFailedTitle'),
          templateTs1('creditCardShowNumberFailedText'),
        );
      }
    });
  };

  const getNewNumber = () =>
    runAlone(async () => {
      togglePan(true);
      try {
        await vault.requestNewCardNumber();
        show({ header: templateTs1('creditCardNewNumberReady'), product: 'CreditCard' });
      } catch {
        togglePan(false);
        tellFailure(
          templateTs1('creditCardNewNumberFailedTitle'),
          templateTs1('creditCardNewNumberFailedText'),
        );
      }
      invalidateHaldenTags(dispatch, [HALDEN_CREDIT_CARD_CARDS_CACHE_TAG]);
    });

  return { isCardPanShown, toggle, getNewNumber, isLoading: vault.isLoading };
}
