/*
 * Reminds dormant pay later customers of the amount they can still spend, which also goes into the
 * second text.
 */
import { selectLoansAccountId } from '@/core/enrollments/enrollmentIdSelectors';
import { selectIsPayLaterUser } from '@/core/enrollments/enrollmentSelectors';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetPurchasePowerQuery } from '@/domain/payLater/payLaterApi';
import { useIsPayLaterDormant } from '@/domain/payLater/useIsPayLaterDormant';
import { hasCents } from '@/domain/transfers/accounts/transferTerms';
import type { DiscoverMoreDisplay } from '../DiscoverMoreItem';

export function useDisplayPayLaterPurchasePowerDiscoverMore(): DiscoverMoreDisplay {
  const accountId = useAppSelector(selectLoansAccountId) ?? '';
  const isPayLaterUser = useAppSelector(selectIsPayLaterUser);
  const isDormant = useIsPayLaterDormant();
  // No account id means no request and no loading state, so the row settles at once as hidden.
  const { data, isLoading } = useGetPurchasePowerQuery({ accountId }, { skip: !accountId });
  // The fallback of 0 covers both a skipped query and one still under way. An amount of 0 hides
  // the row, while 150 shows it if the customer is dormant.
  const purchasePower = data?.purchase_power ?? 0;
  return {
    display: isPayLaterUser && purchasePower > 0 && isDormant,
    isLoading,
    primaryLabel: templateTs1('payLaterPurchasePowerTamloLater'),
    secondaryLabel: templateTs1('payLaterPurchasePowerAwaits', {
      purchasePowerAmount: safeToCurrencyFormat({
        value: purchasePower,
        includeCents: hasCents(purchasePower),
      }),
    }),
  };
}
