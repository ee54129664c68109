import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { PrimaryButton, TertiaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { useSpeedBumpDialog } from '@/core/dialogs/useSpeedBumpDialog';
import { templateTs1 } from '@/core/strings/templateTs1';
import { BuilderCardPage } from './BuilderCardPage';
import type { BuilderCardRoutes } from './routes';
import './strings';

const TEST_ID = 'builder-card-interstitial-screen-interstitial';
const PICTURE = require('../../../../assets/images/crossSell/leafCard.webp');

export function BuilderCardInterstitialScreen() {
  const { navigate } = useNavigation<NavigationProp<BuilderCardRoutes>>();
  const { showDialog } = useSpeedBumpDialog();
  const explain = () =>
    showDialog({
      header: templateTs1('builderCardHowItWorks'),
      primaryBody: templateTs1('builderCardHowItWorksText'),
      product: 'Cash',
      primaryButton: { text: templateTs1('ok') },
    });
  return (
    <BuilderCardPage
      picture={PICTURE}
      title={templateTs1('builderCardInterstitialTitle')}
      text={templateTs1('builderCardInterstitialSubtitle')}
      buttons={
        <>
          <PrimaryButton
            analytics={['BuilderCardInterstitialUpgradeNow']}
            onPress={() => navigate('BuilderCardConfirmInterstitial')}
            testID={TEST_ID}
          >
            {templateTs1('builderCardUpgradeNow')}
          </PrimaryButton>
          <TertiaryButton
            analytics={['BuilderCardInterstitialHowItWorks']}
            onPress={explain}
            testID={TEST_ID}
          >
            {templateTs1('builderCardHowItWorks')}
          </TertiaryButton>
        </>
      }
      testID={TEST_ID}
    />
  );
}
