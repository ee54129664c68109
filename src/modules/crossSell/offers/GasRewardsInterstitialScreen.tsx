import { selectIsLoansUser } from '@/core/enrollments/enrollmentSelectors';
import { config } from '@/core/settings/config';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetDDATermsAndConditions } from '@/domain/crossSell/checkingTerms';
import { OfferPage } from './OfferPage';
import { TermsAndConditions } from './smallPrint';
import { useHowItWorks } from './useHowItWorks';
import { useOffer } from './useOffer';
import '@/domain/crossSell/strings';
import './strings';

const TEST_ID = 'upside-rewards-details-screen';

/** Offers the checking account by what it gives back at the pump. */
export function GasRewardsInterstitialScreen() {
  const { termsAndConditions, isLoading } = useGetDDATermsAndConditions();
  const { start, isStarting } = useOffer({ isLoading, loader: 'translucent' });
  const howItWorks = useHowItWorks();
  const isLoansUser = useAppSelector(selectIsLoansUser);
  return (
    <OfferPage
      picture="gas"
      title={templateTs1('ddaGasRewardsHeader')}
      subtitle={templateTs1('ddaGasRewardsSubHeader')}
      benefits={[
        {
          icon: 'GenericPlusCircle',
          title: templateTs1('ddaGasRewardsAddVantuCash'),
          testID: `${TEST_ID}-0-cell`,
        },
        {
          icon: 'AccountLocateAtm',
          title: templateTs1('ddaGasRewardsTapTheMap'),
          testID: `${TEST_ID}-1-cell`,
        },
        {
          icon: 'CashControlVantuToVantu',
          title: templateTs1('ddaGasRewardsUseYourOffer'),
          testID: `${TEST_ID}-2-cell`,
        },
        {
          icon: 'GenericRewardsBadge',
          title: templateTs1('ddaGasRewardsHitYourSavings'),
          testID: `${TEST_ID}-3-cell`,
        },
      ]}
      smallPrint={
        <TermsAndConditions
          disclosures={[
            [
              templateTs1('ddaGasRewardsDebitRewardsDisclaimer'),
              {
                text: templateTs1('ddaGasRewardsDebitRewardsDisclaimerLink'),
                url: config.GAS_REWARDS_TERMS_URL,
                testID: 'gas-rewards-terms-link',
              },
            ],
          ]}
        />
      }
      terms={termsAndConditions}
      button={{
        label: templateTs1('addVantuCashButton'),
        analytics: ['AddVantuCashButton'],
        onPress: start,
        isBusy: isStarting,
      }}
      secondButton={
        isLoansUser
          ? undefined
          : {
              ...howItWorks,
              label: templateTs1('ddaGasRewardsLearnMore'),
              analytics: ['LearnMoreAboutVantuCashButton'],
            }
      }
      testID={TEST_ID}
    />
  );
}
