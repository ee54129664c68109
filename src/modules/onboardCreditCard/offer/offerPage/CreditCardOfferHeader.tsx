import { Box } from 'vantu-ui/atoms/Box';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { templateTs1 } from '@/core/strings/templateTs1';
import type {
  CreditCardApplicationFlow,
  CreditCardOffer,
} from '@/domain/creditCard/application/endpoints';
import {
  CreditCardDirectApplyCard,
  PreQualCashRewardsCoinCreditCard,
  PreQualPLCCCoinCreditCard,
  QuickScreenCashRewardsCreditCard,
  QuickScreenPLCCCreditCard,
} from '../cardArt/cardArt';
import { OfferFigures } from '../OfferFigures';
import '../strings';

export interface OfferProps {
  flow: CreditCardApplicationFlow;
  /** Absent where the card's bank judges only after the applicant has agreed. */
  offer?: CreditCardOffer;
  testID: string;
}

/** The offer at a glance. */
export function CreditCardOfferHeader({ flow, offer, testID }: OfferProps) {
  const kind = offer?.card_type === 'GROVANE_SPEND' ? 'GrovaneSpend' : 'CashRewards';
  return (
    <Box testID={testID}>
      <Box alignItems="center" marginTop="m">
        <CardArt flow={flow} offer={offer} />
      </Box>
      {offer ? (
        <>
          <Headline
            size="medium"
            title={templateTs1('creditCardOnboardingOfferTitle')}
            subtitle={templateTs1(`creditCardOnboardingOfferSubtitle${kind}`)}
            testID={testID}
          />
          <OfferFigures offer={offer} />
        </>
      ) : (
        <Headline
          size="medium"
          title={templateTs1('creditCardOnboardingApplyTitle')}
          subtitle={templateTs1('creditCardOnboardingApplySubtitle')}
          testID={testID}
        />
      )}
    </Box>
  );
}

function CardArt({ flow, offer }: Pick<OfferProps, 'flow' | 'offer'>) {
  const isSpend = offer?.card_type === 'GROVANE_SPEND';
  if (flow === 'DIRECT_APPLY') return <CreditCardDirectApplyCard />;
  if (flow === 'QUICK_SCREEN') {
    return isSpend ? <QuickScreenPLCCCreditCard /> : <QuickScreenCashRewardsCreditCard />;
  }
  return isSpend ? <PreQualPLCCCoinCreditCard /> : <PreQualCashRewardsCoinCreditCard />;
}
