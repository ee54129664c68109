import { Text } from 'vantu-ui/atoms/Text';
import { toDateFormat } from '@/core/dates/formatDate';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CreditCardOffer } from '@/domain/creditCard/application/endpoints';
import { cardTermsAddress } from '../cardTermsAddress';
import { SmallPrintLink } from '../SmallPrintLink';
import './strings';
import '../strings';

/** Which terms hold for a firm offer, and until when it can be taken. */
export const CreditCardOnboardingFOOCTerms = ({
  offer,
  testID,
}: {
  offer: CreditCardOffer;
  testID: string;
}) => (
  <Text
    variant="title-xs-regular"
    color="contentTertiary"
    marginHorizontal="m"
    marginBottom="m"
    testID={`${testID}-fooc-terms-disclaimer`}
  >
    {templateTs1('creditCardOnboardingFOOCTermsPre')}
    <SmallPrintLink url={cardTermsAddress(offer)} testID={`${testID}-fooc-terms-of-service`}>
      {templateTs1('creditCardOnboardingFOOCTermsHere')}
    </SmallPrintLink>
    {offer.expires_at
      ? templateTs1('creditCardOnboardingFOOCTermsPost', {
          expiresAt: toDateFormat(offer.expires_at, 'ln_month_ln_day_ln_year'),
        })
      : templateTs1('period')}
  </Text>
);
