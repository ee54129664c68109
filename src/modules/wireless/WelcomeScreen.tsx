import type { ReactNode } from 'react';
import { useEndingText } from 'vantu-ui/accessibility/ending';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { ThemedImage } from 'vantu-ui/atoms/ThemedImage';
import { Button } from 'vantu-ui/molecules/button/Button';
import { useEndsWaiting } from 'vantu-ui/overlay/useEndsWaiting';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { useLeadBackToPlan } from './useLeadBackToPlan';

interface WelcomeScreenProps {
  title: string;
  /** On a line of its own. */
  newNumber?: ReactNode;
  subtitle: string;
  buttonText: string;
  onPress: () => void;
}

const PICTURE = 180;

/** Greets a customer who has just bought the plan. */
export function WelcomeScreen(props: WelcomeScreenProps) {
  const { title, newNumber, subtitle, buttonText, onPress } = props;
  useEndsWaiting();
  const ending = useEndingText();
  useLeadBackToPlan();
  return (
    <ScrollLayout
      backgroundColor="backgroundSecondary"
      footer={
        <Button
          color="productWireless"
          onPress={onPress}
          analytics={['WirelessWelcomeNextButton']}
          testID="welcome-screen-next-button"
        >
          {buttonText}
        </Button>
      }
      testID="welcome-screen"
    >
      <Box flexGrow={1} justifyContent="center" alignItems="center" gap="m" paddingVertical="m">
        <ThemedImage
          source={require('../../../assets/images/wireless/phonePlan.webp')}
          width={PICTURE}
          height={PICTURE}
          resizeMode="contain"
          aria-hidden
          testID="welcome-image"
        />
        <Text
          accessibilityRole="header"
          variant="title-xxl-bold-corvel"
          color="contentPrimary"
          textAlign="center"
          testID="welcome-screen-header-title"
          {...ending.title}
        >
          {title}
          {newNumber ? '\n' : null}
          {newNumber}
        </Text>
        <Text
          variant="title-m-regular"
          color="contentSecondary"
          textAlign="center"
          testID="welcome-screen-header-subtitle"
          {...ending.text}
        >
          {subtitle}
        </Text>
      </Box>
    </ScrollLayout>
  );
}
