import {
  selectProfileUserFirstName,
  selectProfileUserLastName,
  selectProfileUserLegalFullNameDisplay,
} from '@/core/profile/profileSelectors';
import { getSession } from '@/core/session/getSession';
import { useLazySelector } from '@/core/store/hooks';
import { useCreditCardAccountId } from '@/domain/creditCard/useCreditCardAccount';
import { useCreditCards } from '@/domain/creditCard/useCreditCards';
import { addCreditCardToWallet } from '@/platform/deviceWallet/addCreditCardToWallet';

/** Puts the physical card into the phone's wallet, also before it has arrived. */
export function useAddCreditCardToWallet() {
  const accountId = useCreditCardAccountId();
  const lastFour = useCreditCards().physicalCard?.card_last_4;
  const getFirstName = useLazySelector(selectProfileUserFirstName);
  const getLastName = useLazySelector(selectProfileUserLastName);
  const getLegalName = useLazySelector(selectProfileUserLegalFullNameDisplay);
  return async () => {
    const accessToken = (await getSession())?.token?.accessToken;
    if (!accessToken || !accountId || !lastFour) return;
    return addCreditCardToWallet({
      accountId,
      firstName: getFirstName() ?? '',
      lastName: getLastName() ?? '',
      legalName: getLegalName() ?? '',
      lastFour,
      accessToken,
    });
  };
}
