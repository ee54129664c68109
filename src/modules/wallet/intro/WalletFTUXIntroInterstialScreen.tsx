import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { AnimatedBox } from 'vantu-ui/atoms/AnimatedBox';
import { Text } from 'vantu-ui/atoms/Text';
import { GradientBox } from 'vantu-ui/molecules/GradientBox';
import { ButtonsContainer, PrimaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { LargeIcon } from 'vantu-ui/organisms/interstitial/LargeIcon';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { landOn } from '@/core/navigation/landOn';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useTamloQRNavigation } from '@/domain/wallet/useTamloQRNavigation';
import { WALLET_LANDING } from '@/domain/wallet/walletLanding';
import type { WalletRoutes } from '../routes';
import './strings';

type Props = NativeStackScreenProps<WalletRoutes, 'WalletFTUXIntroInterstitial'>;

const TEST_ID = 'non-wallet-ftux-interstitial-screen';
const RISE = { opacity: 0, translateY: 24 };
const PICTURE_ENTRANCE = { ...RISE, durationMs: 600, delayMs: 350 };
const TEXT_ENTRANCE = { ...RISE, durationMs: 400, delayMs: 550 };

/** Tells how paying by code works, before the first time. */
export function WalletFTUXIntroInterstialScreen({ navigation, route }: Props) {
  const { navigateToTamloQR } = useTamloQRNavigation();
  const goOn = () => {
    const { actionType } = route.params;
    if (actionType === 'navigate_landing') return landOn(navigation, WALLET_LANDING);
    // Whoever closes the scanner has read this.
    navigation.goBack();
    if (actionType === 'navigate_qr') navigateToTamloQR();
  };
  return (
    <ModularInterstitial
      product="Wallet"
      withTopEdge
      Body={
        <>
          <AnimatedBox entering={PICTURE_ENTRANCE} alignItems="center">
            <PayByCodePicture />
          </AnimatedBox>
          <AnimatedBox entering={TEXT_ENTRANCE} marginHorizontal="xxl" marginTop="xl" gap="s">
            <Text accessibilityRole="header" variant="title-l-bold-corvel" textAlign="center">
              {templateTs1('walletFTUXIntroTitle')}
            </Text>
            <Text variant="title-m-regular" textAlign="center">
              {templateTs1('walletFTUXIntroSubtitle')}
            </Text>
          </AnimatedBox>
        </>
      }
      Footer={
        <ButtonsContainer>
          <PrimaryButton
            onPress={goOn}
            analytics={['WalletFTUXIntroInterstitialtButton']}
            testID={`${TEST_ID}-got-it-button`}
          >
            {templateTs1('gotIt')}
          </PrimaryButton>
        </ButtonsContainer>
      }
      testID={`${TEST_ID}-screen`}
    />
  );
}

function PayByCodePicture() {
  const { colors } = useDesignTheme();
  return (
    <GradientBox
      colors={[colors.productWalletDark, colors.productWallet2ExtraDark]}
      useAngle
      angle={135}
      width={358}
      height={362}
      maxWidth="100%"
      borderRadius={16}
      alignItems="center"
      justifyContent="center"
      aria-hidden
    >
      <LargeIcon name="GenericScanQr" />
    </GradientBox>
  );
}
