import {
  HALDEN_CREDIT_CARD_ACCOUNT_CACHE_TAG,
  HALDEN_CREDIT_CARD_CARDS_CACHE_TAG,
} from '@/core/api/constants/haldenConstants';
import { invalidateHaldenTags } from '@/core/api/invalidateTags';
import { useVgsSubmitData } from '@/core/cardData/VGSProvider';
import { makeCreditCardActivateViaCvcDynamicPath } from '@/core/cardData/vgsPaths';
import type { VgsFormField } from '@/core/cardData/vgsService';
import { getSession } from '@/core/session/getSession';
import { useAppDispatch } from '@/core/store/hooks';
import { useCreditCardAccountId } from '@/domain/creditCard/useCreditCardAccount';

const FIELDS: VgsFormField[] = ['CARD_CVC'];

/** Activates a card by the code that the vault takes from its field; the app never holds it. */
export function useVGSActivateCardViaCvc() {
  const dispatch = useAppDispatch();
  const accountId = useCreditCardAccountId();
  const { submit } = useVgsSubmitData({ service: 'TOKENS', formFields: FIELDS });
  return async (cardId: string) => {
    const accessToken = (await getSession())?.token?.accessToken;
    if (!accessToken) throw new Error('No access token found');
    if (!accountId) throw new Error('No account id found');
    const path = makeCreditCardActivateViaCvcDynamicPath(accountId, cardId);
    const { body } = await submit(path, accessToken, {});
    if (!body) throw new Error('Failed to activate via cvv');
    invalidateHaldenTags(dispatch, [HALDEN_CREDIT_CARD_CARDS_CACHE_TAG]);
    invalidateHaldenTags(dispatch, [HALDEN_CREDIT_CARD_ACCOUNT_CACHE_TAG]);
    return body;
  };
}
