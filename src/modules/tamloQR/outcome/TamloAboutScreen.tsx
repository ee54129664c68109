import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { BulletPlatter } from 'vantu-ui/organisms/interstitial/BulletPlatter';
import { ButtonsContainer, PrimaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { LargeIcon } from 'vantu-ui/organisms/interstitial/LargeIcon';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TamloQRScreens } from '../routes';
import '../strings';

type Props = NativeStackScreenProps<TamloQRScreens, 'PayWithVANTUAboutScreen'>;

const TEST_ID = 'tamlo-about-screen';

/** How paying by code works. */
export const TamloAboutScreen = ({ navigation }: Props) => (
  <ModularInterstitial
    product="Wallet"
    Icon={<LargeIcon name="GenericScanQr" testID={`${TEST_ID}-icon`} />}
    Header={
      <Headline
        size="medium"
        title={templateTs1('tamloAboutHeader')}
        testID={`${TEST_ID}-header`}
      />
    }
    Body={
      <BulletPlatter
        items={[
          {
            id: 'bullet-platter-item-1',
            testID: `${TEST_ID}-qr`,
            title: templateTs1('tamloAboutQRCodeText'),
            icon: { name: 'GenericScanQr' },
          },
          {
            id: 'bullet-platter-item-2',
            testID: `${TEST_ID}-pay`,
            title: templateTs1('tamloAboutPayText'),
            icon: { name: 'GenericMobilePhone' },
          },
        ]}
        testID={`${TEST_ID}-bullets`}
      />
    }
    Footer={
      <ButtonsContainer>
        <PrimaryButton
          onPress={() => navigation.popToTop()}
          analytics={['TamloAbout']}
          testID={TEST_ID}
        >
          {templateTs1('done')}
        </PrimaryButton>
      </ButtonsContainer>
    }
    testID={TEST_ID}
  />
);
