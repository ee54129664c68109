import { useHeaderHeight } from '@react-navigation/elements';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import {
  BulletPlatter,
  type BulletPlatterItem,
} from 'vantu-ui/organisms/interstitial/BulletPlatter';
import { ButtonsContainer, PrimaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { LargeIcon } from 'vantu-ui/organisms/interstitial/LargeIcon';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import {
  selectApyConstants,
  selectMinMonthlyBalanceFormatted,
  selectMinMonthlyDDFormatted,
} from '@/core/api/sharedConstants/bankingConstants';
import { config } from '@/core/settings/config';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { RedIdirHeader } from './RedIdirHeader';
import './strings';

interface RedIdirInterstitialProps {
  isPlusUser: boolean;
  learnMoreAnalytics: AnalyticsPair;
  testID: string;
}

/** What the paid tier of the checking account brings. */
export function RedIdirInterstitial(props: RedIdirInterstitialProps) {
  const { isPlusUser, learnMoreAnalytics, testID } = props;
  return (
    <ModularInterstitial
      product="Cash"
      headerHeight={useHeaderHeight()}
      HeaderIllustration={
        <LargeIcon name="GenericRewardsBadge" containerHeight={200} testID={`${testID}-picture`} />
      }
      Header={
        <RedIdirHeader
          isPlusUser={isPlusUser}
          minMonthlyAmountDD={useAppSelector(selectMinMonthlyDDFormatted)}
          minMonthlyBalanceDD={useAppSelector(selectMinMonthlyBalanceFormatted)}
          testID={`${testID}-header`}
        />
      }
      Body={<BulletPlatter items={usePlusBenefits(testID)} testID={`${testID}-benefits`} />}
      Footer={
        <ButtonsContainer>
          <PrimaryButton
            onPress={() => openUrlInBrowser(config.VANTU_PLUS_URL)}
            analytics={learnMoreAnalytics}
            testID={testID}
          >
            {templateTs1('learnMore')}
          </PrimaryButton>
        </ButtonsContainer>
      }
      testID={testID}
    />
  );
}

function usePlusBenefits(testID: string): BulletPlatterItem[] {
  const apy = useAppSelector(selectApyConstants)?.savings.plus.apy;
  const savings: BulletPlatterItem = {
    id: 'savings',
    title: templateTs1('plusBenefitSavings', { apy }),
    icon: { name: 'GenericMoney' },
    testID: `${testID}-savings`,
  };
  return [
    ...(apy ? [savings] : []),
    {
      id: 'overdraft',
      title: templateTs1('plusBenefitOverdraft'),
      icon: { name: 'GenericCheckCircle' },
      testID: `${testID}-overdraft`,
    },
    {
      id: 'checks',
      title: templateTs1('plusBenefitChecks'),
      icon: { name: 'CashControlCheckDeposit' },
      testID: `${testID}-checks`,
    },
  ];
}
