import { COOKIELESS_QUERY_PARAM_KEY } from '@/core/links/queryParamKeys';
import { useLazySelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { selectUtmsByName, type UtmName } from '@/core/store/slices/utmsSlice';
import { useSubmitPartnerLeadOAuthCodeMutation } from '@/domain/authUser/authUserCommands';
import { toDestination, toPartnerLead } from './partnerLead';
import type { PartnerLeadLink } from './routes';

/** Tells the back end whom a partner sent, and gives where the first offer for them leads. */
export function usePartnerOffer({ partner, productIntent }: PartnerLeadLink) {
  const [submitLead] = useSubmitPartnerLeadOAuthCodeMutation();
  const getCampaign = useLazySelector(selectCampaign);
  return async (query: URLSearchParams) => {
    const metadata = getCampaign();
    const lead = toPartnerLead({ partner, productIntent, query, metadata });
    const { offers: [offer] = [] } = await submitLead(lead).unwrap();
    if (!offer) throw new Error('There is no offer');
    const isCookieless = query.get(COOKIELESS_QUERY_PARAM_KEY) === 'true';
    return toDestination(offer.redirect_url, { metadata, isCookieless });
  };
}

const NAMES: UtmName[] = ['utm_campaign', 'utm_medium', 'utm_source', 'utm_term', 'utm_content'];

/** The campaign that brought the customer, as far as it is known. */
const selectCampaign = (state: RootState): Record<string, string> =>
  Object.fromEntries(
    NAMES.flatMap((name) => {
      const value = selectUtmsByName(name)(state);
      return value ? [[name, value]] : [];
    }),
  );
