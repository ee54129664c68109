import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { IconName } from 'vantu-ui/icons/icons';
import { PrimaryButton, SecondaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { CashIntroPage } from '@/components/CashIntroPage';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectFeatureUserCanAccessNewWithdrawCashExperience } from '@/domain/bankingUser/bankingFeatureSelectors';
import type { CashAtRegisterRoutes } from './routes';
import './strings';

const TEST_ID = 'cash-in-out';

const STEPS: [textKey: string, icon: IconName][] = [
  ['cashInOutStep1', 'CashControlDepositCash'],
  ['cashInOutStep2', 'CrewlineBarcodeIcon'],
  ['cashInOutStep3', 'GenericCheckCircle'],
];

/** Introduces cash in and out at a register. */
export function CashInOutInterstitialScreen() {
  const navigation = useNavigation<NativeStackNavigationProp<CashAtRegisterRoutes>>();
  const hasNewWithdrawal = useAppSelector(selectFeatureUserCanAccessNewWithdrawCashExperience);
  return (
    <CashIntroPage
      picture={require('../../../assets/images/crossSell/cashCoins.webp')}
      titleKey="cashInOutTitle"
      subtitleKey="cashInOutSubtitle"
      steps={STEPS}
      buttons={
        <>
          <PrimaryButton
            onPress={() => navigation.replace('CashBarcodeGeneration', { direction: 'to' })}
            analytics={['CashInOutInterstitialDeposit']}
            testID={TEST_ID}
          >
            {templateTs1('cashInOutDeposit')}
          </PrimaryButton>
          <SecondaryButton
            onPress={() =>
              navigation.replace(
                hasNewWithdrawal ? 'WithdrawCashLandingScreen' : 'CashOutBarcodeLanding',
              )
            }
            analytics={['CashInOutInterstitialWithdraw']}
            testID={TEST_ID}
          >
            {templateTs1('cashInOutWithdraw')}
          </SecondaryButton>
        </>
      }
      testID={TEST_ID}
    />
  );
}
