import { Skeleton } from 'vantu-ui/atoms/Skeleton';
import { Text } from 'vantu-ui/atoms/Text';
import { GradientBorderCard } from 'vantu-ui/molecules/cards/GradientBorderCard';
import { RowList } from 'vantu-ui/molecules/Row';
import type { OfferExampleProps } from '@/components/posLoan/prequal/PrequalOffers';
import { safeToCurrencyFormat, toCurrencyFormat } from '@/core/format/currency';
import { LOANS_CARD_GRADIENT } from '@/core/layout/cardGradients';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PosLoanOffer } from '@/domain/posLoan/endpoints';
import { formatOfferCadence, getPosLoanOfferTags } from '@/domain/posLoan/posLoanOffers';
import './strings';

/** An example of what a loan would cost in all, and what sets it apart from the others. */
export function OfferTile({ item, isLoading, offers, index }: OfferExampleProps) {
  const promo = item && namePromo(item, offers);
  return (
    <GradientBorderCard
      borderColors={LOANS_CARD_GRADIENT}
      padding="m"
      testID={`pos-loan-prequal-in-app-select-offer-offer-tile-${index}`}
    >
      {isLoading || !item ? (
        <Skeleton width="80%" height={25} borderRadius={4} />
      ) : (
        <>
          {promo ? (
            <Text variant="body-micro-medium" color="productLoansPrimary" textAlign="center">
              {promo}
            </Text>
          ) : null}
          <Text
            variant="title-s-bold"
            textAlign="center"
            marginBottom="s"
            testID={`pos-loan-select-offer-offer-header-${index}`}
          >
            {toCurrencyFormat(item.periodic_payment_amount)} {formatOfferCadence(item)}
          </Text>
          <RowList variant="secondary" data={rowsOf(item)} testID={`row-list-${index}`} />
        </>
      )}
    </GradientBorderCard>
  );
}

function namePromo({ offer_id, cadence }: PosLoanOffer, offers: PosLoanOffer[]) {
  const { zeroInterest, lowestPayment, lowestInterest } = getPosLoanOfferTags(offers);
  if (zeroInterest.includes(offer_id)) return templateTs1('posLoanOfferSelectionZeroInterest');
  if (offer_id === lowestPayment) {
    return cadence === 'MONTHLY'
      ? templateTs1('posLoanOfferSelectionLowestMonthlyPayment')
      : templateTs1('posLoanOfferSelectionLowestPayment');
  }
  return offer_id === lowestInterest
    ? templateTs1('posLoanOfferSelectionLowestInterest')
    : undefined;
}

const rowsOf = (offer: PosLoanOffer) => [
  ...(offer.down_payment_amount
    ? [
        {
          label: templateTs1('posLoanOfferSelectionDueTodayRow'),
          value: toCurrencyFormat(offer.down_payment_amount),
          testID: 'pos-loan-select-offer-down-payment-row',
        },
      ]
    : []),
  {
    label: templateTs1('posLoanOfferSelectionInterestRow', { apr: String(offer.apr) }),
    value: safeToCurrencyFormat({ value: offer.total_interest_amount }),
    testID: 'pos-loan-select-offer-apr-row',
  },
  {
    label: templateTs1('posLoanOfferSelectionPaymentRow'),
    value: safeToCurrencyFormat({ value: offer.total_amount }),
    testID: 'pos-loan-select-offer-payment-row',
  },
];
