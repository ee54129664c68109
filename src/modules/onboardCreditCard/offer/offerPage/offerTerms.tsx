import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CreditCardApplicationFlow } from '@/domain/creditCard/application/endpoints';
import {
  CreditCardOnboardingSSATerms,
  CreditCardToCreditScoreTerms,
} from '../../terms/applicationTerms';
import { cardTermsAddress } from '../cardTermsAddress';
import { SmallPrintLink } from '../SmallPrintLink';
import '../strings';
import type { OfferProps } from './CreditCardOfferHeader';

/** The button by which an offer is taken. */
export const offerButtonText = (flow: CreditCardApplicationFlow) =>
  flow === 'PRE_QUALIFICATION'
    ? templateTs1('creditCardOnboardingOfferButtonPreQual')
    : templateTs1('creditCardOnboardingOfferButtonDirectApply');

/** What the button agrees to, right above it. */
export const CreditCardOnboardingOfferTerms = ({ flow, offer, testID }: OfferProps) => (
  <Text
    variant="body-xs-regular"
    color="contentTertiary"
    textAlign="center"
    testID={`${testID}-offer-terms`}
  >
    {templateTs1('creditCardOnboardingOfferTermsPre', { buttonText: offerButtonText(flow) })}
    <SmallPrintLink
      url={(offer && cardTermsAddress(offer)) || config.CREDIT_CARD_OFFER_TERMS_COMBO}
      testID={`${testID}-offer-terms-card`}
    >
      {templateTs1('creditCardOnboardingOfferTermsLink')}
    </SmallPrintLink>
    {templateTs1('creditCardOnboardingOfferTermsPost')}
  </Text>
);

/** What else whoever applies by this button agrees to. Those judged before did so then. */
export const OfferAuthorizations = ({ flow, testID }: Pick<OfferProps, 'flow' | 'testID'>) =>
  flow === 'PRE_QUALIFICATION' ? null : (
    <Box marginTop="m">
      <CreditCardOnboardingSSATerms isInOffer testID={testID} />
      <CreditCardToCreditScoreTerms ctaText={offerButtonText(flow)} testID={testID} />
    </Box>
  );
