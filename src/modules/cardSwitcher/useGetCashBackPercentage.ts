import { useGetConstantsQuery } from '@/core/api/sharedConstants/sharedConstantsApi';
import { templateTs1 } from '@/core/strings/templateTs1';
import '@/domain/creditCard/sharedConstants';
import './strings';

/** The most that the credit card gives back of a purchase, as text. */
export function useGetCashBackPercentage({ skip }: { skip: boolean }): string {
  const { data } = useGetConstantsQuery(undefined, { skip });
  const percentage = data?.credit_card?.cash_back_percentage_grovane_plus;
  return percentage === undefined ? templateTs1('percentageDefaultValue') : `${percentage}%`;
}
