import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Box } from 'vantu-ui/atoms/Box';
import { TamloLogo } from 'vantu-ui/atoms/logos';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Text } from 'vantu-ui/atoms/Text';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import { WelcomeAnimatedCard } from './WelcomeAnimatedCard';
import './strings';

const GLOW =
  'radial-gradient(circle at 50% 32%, #60CBFF38, #60CBFF12 38%, #60CBFF00 62%), radial-gradient(circle at 85% 60%, #CCABFE1F, #CCABFE00 45%)';

/** Below this the picture would be too small to make out. */
const PICTURE_MIN_HEIGHT = 180;
const MAX_WIDTH = 480;

interface Props {
  isFrontDoorV3Enabled: boolean;
  onJoinPress: () => void;
  onSignInPress: () => void;
  /** How testers find their tools. */
  onSignInLongPress?: () => void;
}

/** The first thing a customer sees. */
export function WelcomePresentationV2(props: Props) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      style={{ backgroundImage: GLOW }}
      contentContainerStyle={{ flexGrow: 1, paddingTop: top + 24, paddingBottom: bottom + 16 }}
    >
      <Box alignItems="center">
        <TamloLogo color="contentPrimary" height={32} />
      </Box>
      <Box
        flex={1}
        minHeight={PICTURE_MIN_HEIGHT}
        marginVertical="l"
        alignItems="center"
        justifyContent="center"
      >
        <Box
          position="absolute"
          top={0}
          right={0}
          bottom={0}
          left={0}
          alignItems="center"
          justifyContent="center"
        >
          <WelcomeAnimatedCard isFrontDoorV3Enabled={props.isFrontDoorV3Enabled} />
        </Box>
      </Box>
      <Box width="100%" maxWidth={MAX_WIDTH} alignSelf="center" paddingHorizontal="m" gap="xl">
        <Box gap="s">
          <Text variant="title-3x-bold-corvel" textAlign="center" accessibilityRole="header">
            {templateTs1('welcomeHeader')}
          </Text>
          <Text variant="body-l-regular" color="contentSecondary" textAlign="center">
            {templateTs1('welcomeSubheader')}
          </Text>
        </Box>
        <Box gap="xs">
          <WelcomeButton
            isPrimary
            text={templateTs1('welcomeJoin')}
            analytics={['WelcomeJoinButton']}
            onPress={props.onJoinPress}
          />
          <WelcomeButton
            text={templateTs1('welcomeSignIn')}
            analytics={['WelcomeSignInButton']}
            onPress={props.onSignInPress}
            onLongPress={props.onSignInLongPress}
          />
        </Box>
      </Box>
    </ScrollView>
  );
}

interface WelcomeButtonProps {
  text: string;
  analytics: AnalyticsPair;
  isPrimary?: boolean;
  onPress: () => void;
  onLongPress?: () => void;
}

/** Looks like the kit's buttons, whose icons and loaders the first screen can do without. */
function WelcomeButton({ text, analytics, isPrimary = false, ...presses }: WelcomeButtonProps) {
  const { buttonBoxSize } = useDesignTheme();
  return (
    <PressableContainer
      {...buttonBoxSize.productBrand.primary.large}
      alignItems="center"
      justifyContent="center"
      backgroundColor={isPrimary ? 'productBrandPrimary' : 'translucent'}
      analytics={analytics}
      {...presses}
      delayLongPress={config.UNIVERSAL_LOGIN_DELAY_LONG_PRESS}
    >
      <Text
        variant="title-s-bold"
        color={isPrimary ? 'backgroundPrimary' : 'productBrandLight'}
        textAlign="center"
      >
        {text}
      </Text>
    </PressableContainer>
  );
}
