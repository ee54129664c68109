import { useHeaderHeight } from '@react-navigation/elements';
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { IconName } from 'vantu-ui/icons/icons';
import { BulletPlatter } from 'vantu-ui/organisms/interstitial/BulletPlatter';
import {
  ButtonsContainer,
  PrimaryButton,
  SecondaryButton,
} from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { LargeIcon } from 'vantu-ui/organisms/interstitial/LargeIcon';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { selectFeatureUserCanAccessNewWithdrawCashExperience } from '@/core/bankingUser/bankingFeatureSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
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
    <ModularInterstitial
      product="Cash"
      headerHeight={useHeaderHeight()}
      Icon={<LargeIcon name="GenericMoney" containerHeight={160} testID={TEST_ID} />}
      Header={
        <Headline
          size="large"
          title={templateTs1('cashInOutTitle')}
          subtitle={templateTs1('cashInOutSubtitle')}
          testID={TEST_ID}
        />
      }
      Body={
        <BulletPlatter
          items={STEPS.map(([textKey, name]) => ({
            id: textKey,
            testID: textKey,
            title: templateTs1(textKey),
            icon: { name },
          }))}
          testID={`${TEST_ID}-steps`}
        />
      }
      Footer={
        <ButtonsContainer>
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
        </ButtonsContainer>
      }
      testID={TEST_ID}
    />
  );
}
