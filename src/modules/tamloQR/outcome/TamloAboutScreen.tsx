import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Button } from 'vantu-ui/molecules/button/Button';
import { BulletPlatter } from 'vantu-ui/organisms/interstitial/BulletPlatter';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TamloQRScreens } from '../routes';
import { TamloOutcome } from './TamloOutcome';
import '../strings';

type Props = NativeStackScreenProps<TamloQRScreens, 'PayWithVANTUAboutScreen'>;

const TEST_ID = 'tamlo-about-screen';

/** How paying by code works. */
export const TamloAboutScreen = ({ navigation }: Props) => (
  <TamloOutcome
    title={templateTs1('tamloAboutHeader')}
    body={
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
    buttons={
      <Button
        color="productWallet"
        onPress={() => navigation.popToTop()}
        analytics={['TamloAbout']}
        testID={`${TEST_ID}-button`}
      >
        {templateTs1('done')}
      </Button>
    }
    testID={TEST_ID}
  />
);
