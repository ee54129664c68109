import { useHeaderHeight } from '@react-navigation/elements';
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { IconName } from 'vantu-ui/icons/icons';
import { BulletPlatter } from 'vantu-ui/organisms/interstitial/BulletPlatter';
import { ButtonsContainer, PrimaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { LargeIcon } from 'vantu-ui/organisms/interstitial/LargeIcon';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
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
    <ModularInterstitial
      product="Cash"
      headerHeight={useHeaderHeight()}
      Icon={<LargeIcon name="CashControlMailCheck" containerHeight={160} testID={TEST_ID} />}
      Header={
        <Headline
          size="large"
          title={templateTs1('mailACheckIntroTitle')}
          subtitle={templateTs1('mailACheckIntroSubtitle')}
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
            onPress={() => navigation.replace('MailACheckAmountV2', { isEdit: false })}
            analytics={['MailACheckInterstitialButton']}
            testID={TEST_ID}
          >
            {templateTs1('mailACheckIntroButton')}
          </PrimaryButton>
        </ButtonsContainer>
      }
      testID={TEST_ID}
    />
  );
}
