import { useGetConstantsQuery } from '@/core/api/sharedConstants/sharedConstantsApi';
import { templateTs1 } from '@/core/strings/templateTs1';
import './sharedConstants';
import './strings';

/** What the credit card gives back of any purchase, as text. */
export function useGetCashBackPercentage({ skip = false }: { skip?: boolean } = {}): string {
  const { data } = useGetConstantsQuery(undefined, { skip });
  const percentage = data?.credit_card?.cash_back_percentage;
  return percentage ? `${percentage}%` : templateTs1('percentageDefaultValue');
}
