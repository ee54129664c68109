import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { IconName } from 'vantu-ui/icons/icons';
import { PrimaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { CashIntroPage } from '@/components/CashIntroPage';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { MailACheckRoutes } from './routes';
import './strings';

const TEST_ID = 'mail-a-check-intro';

const STEPS: [textKey: string, icon: IconName][] = [
  ['mailACheckIntroStep1', 'GenericMoney'],
  ['mailACheckIntroStep2', 'CashControlMailCheck'],
  ['mailACheckIntroStep3', 'GenericCheckCircle'],
];

/** Introduces mailed checks. */
export function MailACheckInterstitialScreen() {
  const navigation = useNavigation<NativeStackNavigationProp<MailACheckRoutes>>();
  return (
    <CashIntroPage
      picture={require('../../../assets/images/mailACheck/mailedCheck.webp')}
      titleKey="mailACheckIntroTitle"
      subtitleKey="mailACheckIntroSubtitle"
      steps={STEPS}
      buttons={
        <PrimaryButton
          onPress={() => navigation.replace('MailACheckAmountV2', { isEdit: false })}
          analytics={['MailACheckInterstitialButton']}
          testID={TEST_ID}
        >
          {templateTs1('mailACheckIntroButton')}
        </PrimaryButton>
      }
      testID={TEST_ID}
    />
  );
}
