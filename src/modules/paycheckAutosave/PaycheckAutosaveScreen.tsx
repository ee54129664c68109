import { useWindowDimensions } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { ThemedImage } from 'vantu-ui/atoms/ThemedImage';
import { BulletPlatter } from 'vantu-ui/organisms/interstitial/BulletPlatter';
import { ButtonsContainer, PrimaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';
import { usePaycheckAutosaveNavigation } from './usePaycheckAutosaveNavigation';

const TEST_ID = 'paycheck-autosave-landing';
/** In a lower window the texts come first. */
const ROOMY_HEIGHT = 760;

/** Tells what paycheck autosave does. */
export function PaycheckAutosaveScreen() {
  const { navigate } = usePaycheckAutosaveNavigation();
  const imageSide = useWindowDimensions().height < ROOMY_HEIGHT ? 110 : 200;
  return (
    <ModularInterstitial
      product="Savings"
      HeaderIllustration={
        <Box alignItems="center" aria-hidden>
          <ThemedImage
            source={require('../../../assets/images/crossSell/autosave.webp')}
            width={imageSide}
            height={imageSide}
          />
        </Box>
      }
      Header={
        <Headline
          size="large"
          title={templateTs1('paycheckAutosaveTitle')}
          subtitle={templateTs1('paycheckAutosaveText')}
          testID={`${TEST_ID}-headline`}
        />
      }
      Body={
        <BulletPlatter
          items={[
            {
              id: 'interest',
              icon: { name: 'GenericApy' },
              title: templateTs1('paycheckAutosaveInterestTitle'),
              subtitle: templateTs1('paycheckAutosaveInterestText'),
              testID: `${TEST_ID}-interest`,
            },
            {
              id: 'control',
              icon: { name: 'GenericPayAutosave' },
              title: templateTs1('paycheckAutosaveControlTitle'),
              subtitle: templateTs1('paycheckAutosaveControlText'),
              testID: `${TEST_ID}-control`,
            },
          ]}
        />
      }
      Footer={
        <ButtonsContainer>
          <PrimaryButton
            onPress={() => navigate('PaycheckAutosaveAmount')}
            analytics={['PaycheckAutosaveStart']}
            testID={TEST_ID}
          >
            {templateTs1('paycheckAutosaveStart')}
          </PrimaryButton>
        </ButtonsContainer>
      }
      testID={TEST_ID}
    />
  );
}
