import { Text } from 'vantu-ui/organisms/interstitial/Text';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetDDATermsAndConditions } from '@/domain/crossSell/checkingTerms';
import { OfferPage } from './OfferPage';
import { LinkedDisclaimer, TermsAndConditions } from './smallPrint';
import { useOffer } from './useOffer';
import './strings';

const TEST_ID = 'dda-cross-sell-interstitial';
const ROW_ID = 'dda-xsell-bullet-platter-item';

/** Offers the checking account to those who pay a store in installments. */
export function DDACrossSellPOSGreenTicketInterstitial() {
  const { termsAndConditions, isLoading } = useGetDDATermsAndConditions();
  const { start, isStarting } = useOffer({ isLoading, startLoader: 'translucent' });
  return (
    <OfferPage
      icon="CashControlBillPay"
      title={templateTs1('posDdaGreenTicketCrossSellInterstitialTitle')}
      subtitle={templateTs1('posDdaGreenTicketCrossSellInterstitialSubtitle')}
      size="medium"
      above={
        <Text variant="title-s-bold" textAlign="center" testID={`${TEST_ID}-benefits`}>
          {templateTs1('posDdaGreenTicketCrossSellInterstitialValuePropsTitle')}
        </Text>
      }
      benefits={[
        {
          icon: 'CashControlDirectDeposit',
          title: templateTs1('posDdaGreenTicketCrossSellInterstitialValueProp1'),
          testID: `${ROW_ID}-1`,
        },
        {
          icon: 'GenericCalendar',
          title: templateTs1('posDdaGreenTicketCrossSellInterstitialValueProp2'),
          testID: `${ROW_ID}-2`,
        },
        {
          icon: 'GenericRewardsBadge',
          title: templateTs1('posDdaGreenTicketCrossSellInterstitialValueProp3'),
          testID: `${ROW_ID}-3`,
        },
      ]}
      below={
        <>
          <LinkedDisclaimer
            parts={[
              templateTs1('ddaCrossSellPointsDisclaimer'),
              templateTs1('posDdaGreenTicketCrossSellInterstitialValueProp4'),
            ]}
          />
          <October8thOfferDisclaimer />
        </>
      }
      smallPrint={<TermsAndConditions />}
      terms={termsAndConditions}
      button={{
        label: templateTs1('ddaCrossSellCTAText'),
        analytics: ['DDACrossSellInterstitialAddButton'],
        onPress: start,
        isBusy: isStarting,
      }}
      testID={TEST_ID}
    />
  );
}

const October8thOfferDisclaimer = () => (
  <LinkedDisclaimer
    title={templateTs1('posDdaGreenTicketCrossSellInterstitialContentDisclaimer1')}
    parts={[
      templateTs1('posDdaGreenTicketCrossSellInterstitialContentDisclaimer2'),
      {
        text: templateTs1('posDdaGreenTicketCrossSellInterstitialContentDisclaimerLink'),
        url: config.VANTU_LOAN_OFFER_TERMS_URL,
        testID: 'promo-link',
      },
    ]}
  />
);
