import { useVgsSubmitData } from '@/core/cardData/VGSProvider';
import { makeCreditCardActivateViaCvcDynamicPath } from '@/core/cardData/vgsPaths';
import type { VgsFormField } from '@/core/cardData/vgsService';
import { getSession } from '@/core/session/getSession';
import { useActivateCreditCardMutation } from '@/domain/creditCard/creditCardApi';
import { useCreditCardAccountId } from '@/domain/creditCard/useCreditCardAccount';

const FIELDS: VgsFormField[] = ['CARD_CVC'];

/** Activates a card by the code that the vault takes from its field; the app never holds it. */
export function useVGSActivateCardViaCvc() {
  const [activate] = useActivateCreditCardMutation();
  const accountId = useCreditCardAccountId();
  const { submit } = useVgsSubmitData({ service: 'TOKENS', formFields: FIELDS });
  return async (cardId: string) => {
    const accessToken = (await getSession())?.token?.accessToken;
    if (!accessToken) throw new Error('No access token found');
    if (!accountId) throw new Error('No account id found');
    const path = makeCreditCardActivateViaCvcDynamicPath(accountId, cardId);
    return activate({
      account_id: accountId,
      card_id: cardId,
      submit: () => submit(path, accessToken, {}),
    }).unwrap();
  };
}
