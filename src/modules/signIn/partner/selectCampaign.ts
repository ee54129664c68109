import type { RootState } from '@/core/store/rootReducer';
import { selectUtmsByName, type UtmName } from '@/core/store/slices/utmsSlice';

const NAMES: UtmName[] = ['utm_campaign', 'utm_medium', 'utm_source', 'utm_term', 'utm_content'];

/** The campaign that brought the customer, as far as it is known. */
export const selectCampaign = (state: RootState): Record<string, string> =>
  Object.fromEntries(
    NAMES.flatMap((name) => {
      const value = selectUtmsByName(name)(state);
      return value ? [[name, value]] : [];
    }),
  );
