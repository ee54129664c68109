/*
 * Puts a card's buttons in a row, each in a box that takes an equal share of the width. The
 * handler of the second button decides whether it exists; its text alone doesn't bring it up. Both
 * buttons report the same analytics pair.
 */
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import type { ButtonColor, ButtonVariant } from 'vantu-ui/theme/buttons/buttonColors';

interface CardTwoButtonLayoutProps {
  analytics: AnalyticsPair;
  /** What the card is about, which the buttons don't show but say. */
  subject: string;
  /**
   * Picks the colours that the caller leaves out: white and gray2 on a dark card, black and white
   * on others. ctaColor and secondCtaColor win over it.
   */
  isDark?: boolean;
  ctaText: string;
  ctaColor?: ButtonColor;
  /**
   * The first button is drawn even without a handler.
   */
  ctaOnPress?: () => void;
  secondCtaVariant?: ButtonVariant;
  /**
   * Give it whenever secondCtaOnPress is given, since it is both the button's text and the start
   * of its spoken label.
   */
  secondCtaText?: string;
  secondCtaColor?: ButtonColor;
  /** Without it there is no second button. */
  secondCtaOnPress?: () => void;
  testID: string;
}

/** One or two buttons of the same width, in colours that stand out from their card. */
export function CardTwoButtonLayout(props: CardTwoButtonLayoutProps) {
  const {
    analytics,
    subject,
    isDark = false,
    ctaText,
    ctaOnPress,
    testID,
    secondCtaText,
    secondCtaVariant = 'secondary',
    secondCtaOnPress,
    ctaColor,
    secondCtaColor,
  } = props;
  return (
    <Box flexDirection="row" gap="s">
      <Box flex={1}>
        <Button
          flexGrow={1}
          size="small"
          color={ctaColor ?? (isDark ? 'white' : 'black')}
          onPress={ctaOnPress}
          accessibilityLabel={`${ctaText}, ${subject}`}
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
            color={secondCtaColor ?? (isDark ? 'gray2' : 'white')}
            onPress={secondCtaOnPress}
            accessibilityLabel={`${secondCtaText}, ${subject}`}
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
