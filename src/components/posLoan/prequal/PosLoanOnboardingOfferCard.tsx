import { Skeleton } from 'vantu-ui/atoms/Skeleton';
import { Text } from 'vantu-ui/atoms/Text';
import { GradientBorderCard } from 'vantu-ui/molecules/cards/GradientBorderCard';
import { RowList } from 'vantu-ui/molecules/Row';
import { safeToCurrencyFormat, toCurrencyFormat } from '@/core/format/currency';
import { LOANS_CARD_GRADIENT } from '@/core/layout/cardGradients';
import { templateTs1 } from '@/core/strings/templateTs1';
import { toAPY } from '@/domain/banking/pockets/pocketInterest';
import type { PosLoanOffer } from '@/domain/posLoan/endpoints';
import { formatOfferCadence } from '@/domain/posLoan/posLoanOffers';
import './strings';

interface Props {
  /** Absent while it is loaded. */
  item?: PosLoanOffer;
  isLoading: boolean;
}

/** An example of what a loan would cost. It can't be chosen. */
export function PosLoanOnboardingOfferCard({ item, isLoading }: Props) {
  const rows = [
    {
      label: templateTs1('posLoanPercentApr', { apr: toAPY(item?.apr ?? 0) }),
      testID: 'pos-loan-select-offer-apr-row',
    },
  ];
  if (item?.down_payment_amount) {
    const label = templateTs1('posLoanOfferSelectionDueTodayRow');
    rows.push({
      label: `${label}: ${toCurrencyFormat(item.down_payment_amount)}`,
      testID: 'pos-loan-select-offer-down-payment-row',
    });
  }
  return (
    <GradientBorderCard
      borderColors={LOANS_CARD_GRADIENT}
      padding="m"
      testID="pos-loan-select-offer-offer-tile"
    >
      {isLoading || !item ? (
        <Skeleton width="80%" height={39} borderRadius={4} />
      ) : (
        <Text variant="title-s-bold">
          {safeToCurrencyFormat({ value: item.periodic_payment_amount })}{' '}
          <Text variant="title-s-regular">{formatOfferCadence(item)}</Text>
        </Text>
      )}
      <RowList variant="secondary" data={rows} skeleton={isLoading || !item} testID="row-list" />
    </GradientBorderCard>
  );
}
