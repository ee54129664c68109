import { Box } from 'vantu-ui/atoms/Box';
import { RibbonOffer } from 'vantu-ui/molecules/RibbonOffer';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { safeToAPY } from '@/domain/banking/pockets/pocketInterest';
import type { CreditCardOffer } from '@/domain/creditCard/application/endpoints';
import './strings';

/** What an offer comes down to. */
export const OfferFigures = ({ offer }: { offer: CreditCardOffer }) => (
  <Box marginHorizontal="m">
    <RibbonOffer
      variant="headerOnBottom"
      RibbonInfoData={[
        figure('CreditLimit', dollars(offer.credit_limit)),
        figure('Apr', safeToAPY({ value: offer.annual_percentage_rate })),
        figure('AnnualFee', dollars(offer.annual_fee)),
      ]}
    />
  </Box>
);

const dollars = (value: number) => safeToCurrencyFormat({ value, includeCents: false });

const figure = (name: 'CreditLimit' | 'Apr' | 'AnnualFee', header: string) => ({
  header,
  subHeader: templateTs1(`creditCardOnboardingOffer${name}Title`),
  subHeaderColor: 'productCreditCardPrimary' as const,
});
