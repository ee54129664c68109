/*
 * Holds the pages that follow a successful prequalification, in the order a customer walks them:
 * the amount with its offers, the categories, then the offers in detail. Each page gets its loan
 * from FreshLoan rather than from the page before, so no route carries parameters. The first and
 * last both draw their offers from usePrequalOffers, and the last two can open the shop through
 * useOpenLink.
 */
import { Button } from 'vantu-ui/molecules/button/Button';
import { FreshLoan } from '@/components/posLoan/inApp/FreshLoan';
import { PosLoanPrequalSuccessPresentation } from '@/components/posLoan/prequal/PosLoanPrequalSuccessPresentation';
import { PrequalOffers } from '@/components/posLoan/prequal/PrequalOffers';
import { usePrequalOffers } from '@/components/posLoan/prequal/usePrequalOffers';
import { QuestionPage } from '@/components/QuestionPage';
import { useOpenLink } from '@/core/links/useOpenLink';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PosLoan } from '@/domain/posLoan/inApp/endpoints';
import { useNextLoanPage } from '../useNextLoanPage';
import { OfferTile } from './OfferTile';
import { PosLoanPrequalCategorySuccessPresentation } from './PosLoanPrequalCategorySuccessPresentation';
import './strings';

type Props = { loan: PosLoan };

/** How much the customer could borrow, and what it would cost. */
export const PosLoanPrequalItemSuccessScreen = () => (
  <FreshLoan>{(loan) => <ItemSuccess loan={loan} />}</FreshLoan>
);

function ItemSuccess({ loan }: Props) {
  // The attempt is split off to serve as the key, and the rest is spread as props. When it
  // changes, React mounts the presentation anew, and state from the earlier attempt is dropped.
  const { attempt, ...offers } = usePrequalOffers(loan);
  const { navigation } = useNextLoanPage();
  return (
    <PosLoanPrequalSuccessPresentation
      key={attempt}
      {...offers}
      onContinue={() => navigation.navigate('PosLoanPrequalCategorySuccessScreen')}
    />
  );
}

/** On what it can be spent. */
export function PosLoanPrequalCategorySuccessScreen() {
  const { navigation } = useNextLoanPage();
  const openLink = useOpenLink();
  // A loan whose approved_loan_amount is undefined still gets this page, with the title that names
  // no amount.
  return (
    <FreshLoan>
      {({ approved_loan_amount }) => (
        <PosLoanPrequalCategorySuccessPresentation
          preQualifiedAmount={approved_loan_amount}
          onPressExploreOptions={() => navigation.navigate('PosLoanPreQualInAppOfferReviewScreen')}
          onPressStartShopping={() => openLink(config.GROVANE_COM_MAIN_URL)}
        />
      )}
    </FreshLoan>
  );
}

/** The offers in more detail, for whoever comes from what they could buy. */
export const PosLoanPreQualInAppOfferReviewScreen = () => (
  <FreshLoan>{(loan) => <OfferReview loan={loan} />}</FreshLoan>
);

const REVIEW = 'pos-loan-prequal-in-app-offer-review';

/**
 * Separate from the screen because usePrequalOffers needs the loan that FreshLoan passes to its
 * child function.
 */
function OfferReview({ loan }: Props) {
  const { attempt, ...offers } = usePrequalOffers(loan);
  const openLink = useOpenLink();
  // Here the key sits on PrequalOffers alone, so a new attempt remounts the offers while title and
  // footer stay in place.
  return (
    <QuestionPage
      title={templateTs1('posLoanPrequalReviewTitle')}
      subtitle={templateTs1('posLoanPrequalReviewSubtitle')}
      footer={
        <Button
          accessibilityRole="link"
          color="productLoans"
          onPress={() => openLink(config.GROVANE_COM_MAIN_URL)}
          analytics={['PosLoanPreQualInAppOfferReviewShopButton']}
          testID={`${REVIEW}-button`}
        >
          {templateTs1('posLoanPrequalStartShopping')}
        </Button>
      }
      testID={REVIEW}
    >
      <PrequalOffers key={attempt} {...offers} Example={OfferTile} testID={REVIEW} />
    </QuestionPage>
  );
}
