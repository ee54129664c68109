import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import type { ButtonColor, ButtonVariant } from 'vantu-ui/theme/buttons/buttonColors';

interface CardTwoButtonLayoutProps {
  analytics: AnalyticsPair;
  isDark?: boolean;
  ctaText: string;
  ctaColor?: ButtonColor;
  ctaOnPress?: () => void;
  secondCtaVariant?: ButtonVariant;
  secondCtaText?: string;
  secondCtaColor?: ButtonColor;
  /** Without it there is no second button. */
  secondCtaOnPress?: () => void;
  testID: string;
}

/** One or two buttons of the same width, in colours that stand out from their card. */
export function CardTwoButtonLayout(props: CardTwoButtonLayoutProps) {
  const { analytics, isDark = false, ctaText, ctaOnPress, testID } = props;
  const { secondCtaText, secondCtaVariant = 'secondary', secondCtaOnPress } = props;
  return (
    <Box flexDirection="row" gap="s">
      <Box flex={1}>
        <Button
          flexGrow={1}
          size="small"
          color={props.ctaColor ?? (isDark ? 'white' : 'black')}
          onPress={ctaOnPress}
          analytics={analytics}
          testID={`${testID}-card-button`}
        >
          {ctaText}
        </Button>
      </Box>
      {secondCtaOnPress ? (
        <Box flex={1}>
          <Button
            flexGrow={1}
            size="small"
            variant={secondCtaVariant}
            color={props.secondCtaColor ?? (isDark ? 'gray2' : 'white')}
            onPress={secondCtaOnPress}
            analytics={analytics}
            testID={`${testID}-card-button-second`}
          >
            {secondCtaText}
          </Button>
        </Box>
      ) : null}
    </Box>
  );
}
