import { useNavigation } from '@react-navigation/native';
import { PrimaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { templateTs1 } from '@/core/strings/templateTs1';
import { BuilderCardPage } from './BuilderCardPage';
import './strings';

const TEST_ID = 'builder-card-success-screen-interstitial';
const PICTURE = require('../../../../assets/images/onboarding/approved.webp');

export function BuilderCardSuccessScreen() {
  const navigation = useNavigation();
  return (
    <BuilderCardPage
      picture={PICTURE}
      title={templateTs1('builderCardSuccessScreenHeader')}
      text={templateTs1('builderCardSuccessScreenSubheader')}
      buttons={
        <PrimaryButton
          analytics={['BuilderCardSuccessScreenSoundsGood']}
          onPress={() => navigation.getParent()?.goBack()}
          testID={TEST_ID}
        >
          {templateTs1('builderCardSuccessScreenPrimaryButton')}
        </PrimaryButton>
      }
      testID={TEST_ID}
    />
  );
}
