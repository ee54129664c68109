import { ButtonsContainer, PrimaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { LargeIcon } from 'vantu-ui/organisms/interstitial/LargeIcon';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { useInterstitialReducedHeight } from '@/core/layout/useInterstitialReducedHeight';
import { useScreenFocusTimer } from '@/core/monitoring/useScreenFocusTimer';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useProfileNavigation } from '../useProfileNavigation';
import './strings';

const TEST_ID = 'profile-change-denied';
const PICTURE_HEIGHT = 240;

export function ProfileChangeDeniedScreen() {
  const { popTo } = useProfileNavigation();
  useScreenFocusTimer('ProfileChangeDenied');
  return (
    <ModularInterstitial
      product="Brand"
      headerHeight={useInterstitialReducedHeight()}
      withTopEdge
      HeaderIllustration={
        <LargeIcon
          name="AccountSupport"
          containerHeight={PICTURE_HEIGHT}
          testID={`${TEST_ID}-icon`}
        />
      }
      Header={
        <Headline
          size="small"
          title={templateTs1('profileChangeDeniedHeaderText')}
          subtitle={templateTs1('profileChangeDeniedSubtext')}
          testID={`${TEST_ID}-header`}
        />
      }
      Footer={
        <ButtonsContainer>
          <PrimaryButton
            analytics={['ProfileChangeDeniedCloseButton']}
            onPress={() => popTo('ProfileDetails')}
            testID={TEST_ID}
          >
            {templateTs1('close')}
          </PrimaryButton>
        </ButtonsContainer>
      }
      testID={`${TEST_ID}-screen`}
    />
  );
}
