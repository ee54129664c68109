import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { RightCheckmarkCell } from 'vantu-ui/molecules/cells/CheckmarkCell';
import { RowList } from 'vantu-ui/molecules/Row';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import { QuestionPage } from '@/components/QuestionPage';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PosLoanOffer } from '@/domain/posLoan/endpoints';
import { formatOfferCadence, getPosLoanOfferTags } from '@/domain/posLoan/posLoanOffers';
import './strings';

interface Props {
  offers: PosLoanOffer[];
  /** Dollars. */
  amount: number;
  /** Chosen on an earlier visit. */
  chosenId?: string;
  isLoading: boolean;
  onSubmit: (offerId: string) => void;
}

const TEST_ID = 'pos-loan-offer-selection';

/** What a loan would cost in each way that the lender offers it. */
export function PosLoanOnboardingOfferSelectionPresentation(props: Props) {
  const { offers, amount, isLoading, onSubmit, chosenId } = props;
  const ranked = [...offers].sort((one, other) => one.rank_order - other.rank_order);
  const [pressedId, press] = useState<string>();
  const [onlyOffer] = ranked.length === 1 ? ranked : [];
  const chosen = ranked.find(({ offer_id }) => offer_id === (pressedId ?? chosenId));
  const offer = chosen ?? onlyOffer;
  const title = templateTs1('posLoanOfferSelectionTitle');
  return (
    <QuestionPage
      title={title}
      subtitle={templateTs1('posLoanOfferSelectionSubtitle', { amount: toCurrencyFormat(amount) })}
      backgroundColor="backgroundSecondary"
      footer={
        ranked.length === 0 ? undefined : (
          <Button
            color="productLoans"
            disabled={!offer}
            loading={isLoading}
            onPress={() => offer && onSubmit(offer.offer_id)}
            analytics={['PosLoanOfferSelectionContinue']}
            testID={`${TEST_ID}-button`}
          >
            {templateTs1('continue')}
          </Button>
        )
      }
      testID={TEST_ID}
    >
      {ranked.length === 0 ? (
        <ListMessage
          title={templateTs1('posLoanOfferNone')}
          text={templateTs1('posLoanOfferNoneText')}
        />
      ) : null}
      <Box role="radiogroup" aria-label={title} gap="m">
        {ranked.map((one) => (
          <OfferCard
            key={one.offer_id}
            offer={one}
            tag={nameTag(one, offers)}
            isChosen={one === offer}
            onChoose={() => press(one.offer_id)}
          />
        ))}
      </Box>
    </QuestionPage>
  );
}

function nameTag({ offer_id }: PosLoanOffer, offers: PosLoanOffer[]) {
  const { zeroInterest, lowestInterest, lowestPayment } = getPosLoanOfferTags(offers);
  if (zeroInterest.includes(offer_id)) return templateTs1('posLoanOfferNoInterest');
  // What is said of the only one says nothing.
  if (offers.length - zeroInterest.length < 2) return undefined;
  if (offer_id === lowestInterest) return templateTs1('posLoanOfferLowestInterest');
  return offer_id === lowestPayment ? templateTs1('posLoanOfferLowestPayment') : undefined;
}

interface OfferCardProps {
  offer: PosLoanOffer;
  tag?: string;
  isChosen: boolean;
  onChoose: () => void;
}

function OfferCard({ offer, tag, isChosen, onChoose }: OfferCardProps) {
  const testID = `${TEST_ID}-${offer.offer_id}`;
  return (
    <Card
      variant="flat"
      backgroundColor="backgroundTertiary"
      borderWidth={2}
      borderColor={isChosen ? 'productLoansPrimary' : 'backgroundTertiary'}
      paddingBottom="xs"
      marginBottom="none"
      testID={`${testID}-card`}
    >
      <RightCheckmarkCell
        leftColumnPrimaryLabel={templateTs1('posLoanOfferPayment', {
          amount: toCurrencyFormat(offer.periodic_payment_amount),
          cadence: formatOfferCadence(offer),
        })}
        leftColumnSecondaryLabel={tag}
        multilinePrimaryLabel
        selected={isChosen}
        onChange={onChoose}
        product="Loans"
        analytics={['PosLoanOffer']}
        testID={testID}
      />
      <RowList variant="secondary" data={describeCosts(offer)} testID={`${testID}-costs`} />
    </Card>
  );
}

const describeCosts = (offer: PosLoanOffer) => [
  {
    label: templateTs1('posLoanOfferDueToday'),
    value: toCurrencyFormat(offer.down_payment_amount ?? 0),
  },
  { label: templateTs1('posLoanAprLabel'), value: `${offer.apr}%` },
  { label: templateTs1('interest'), value: toCurrencyFormat(offer.total_interest_amount) },
  { label: templateTs1('posLoanOfferTotal'), value: toCurrencyFormat(offer.total_amount) },
];
