import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { selectLoansAccountId } from '@/core/enrollments/enrollmentIdSelectors';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { useOpenLink } from '@/core/links/useOpenLink';
import { useLoader } from '@/core/loader/useLoader';
import { HOME_LANDING, landOn } from '@/core/navigation/landOn';
import { config } from '@/core/settings/config';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetPurchasePowerQuery } from '@/domain/payLater/payLaterApi';
import { payLaterLogger } from '@/domain/payLater/useLogQueryOutcome';
import { PurchasePowerPresentation } from './PurchasePowerPresentation';
import './strings';

/** Invites to shop with what the customer may still spend. Who may spend nothing goes home. */
export function PurchasePowerScreen() {
  const navigation = useNavigation();
  const openLink = useOpenLink();
  const accountId = useAppSelector(selectLoansAccountId) ?? '';
  const query = useGetPurchasePowerQuery({ accountId }, { skip: !accountId });
  const amount = query.currentData?.purchase_power ?? 0;
  const isLoading = query.isFetching && !query.currentData;
  useLoader({ isLoading, variant: 'opaque', iconColor: 'productLoansPrimary' });

  const hasNone = amount <= 0 && (query.isSuccess || !accountId);
  const goHome = useEffectEvent(() => {
    payLaterLogger.error('Pay Later Core - Failure - No Purchase power');
    landOn(navigation, HOME_LANDING);
  });
  useEffect(() => {
    if (hasNone) goHome();
  }, [hasNone]);

  if (query.isError && amount <= 0) {
    return (
      <ScrollLayout testID="purchase-power">
        <LoadFailedCard
          title={templateTs1('purchasePowerLoadFailed')}
          testID="purchase-power-failed"
        />
      </ScrollLayout>
    );
  }
  if (amount <= 0) return null;
  return (
    <PurchasePowerPresentation
      purchasePowerAmount={amount}
      onStartShopping={() => openLink(config.GROVANE_COM_MAIN_URL)}
      onPastPurchases={() => navigation.navigate('PayLater', { screen: 'PastPurchases' })}
    />
  );
}
