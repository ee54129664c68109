/*
 * Builds the frame that showcase cards share: a pressable box, a gradient or plain background, an
 * optional label, and a slot for the content. The frame judges whether its background is light and
 * passes the matching text colour to its children function, so the content follows the background.
 * The button is a separate component that the cards place inside that slot themselves.
 */
import type { ReactNode } from 'react';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Box, type BoxProps } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import {
  CardPressableBox,
  type CardPressableBoxProps,
} from 'vantu-ui/molecules/cards/CardPressableBox';
import { LinearGradientBackground } from 'vantu-ui/molecules/LinearGradientBackground';
import { channels } from 'vantu-ui/molecules/vectorAnimation';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import type { CardGradient } from '@/domain/discover/cardGradients';

export interface ShowcaseCardProps {
  analytics: AnalyticsPair;
  backgroundColor?: ColorKey;
  /**
   * Wins over backgroundColor when both are given, for the drawing as well as for the choice of
   * text colour.
   */
  gradient?: CardGradient;
  /** What its button says. */
  button: string;
  disabled?: boolean;
  eyebrow?: string;
  /** Stands on a pill in the upper corner. */
  label?: string;
  onPress: () => void;
  subhead?: string;
  title: string;
  testID: string;
}

type FrameProps = Pick<
  ShowcaseCardProps,
  'analytics' | 'backgroundColor' | 'gradient' | 'disabled' | 'label' | 'onPress' | 'testID'
> & {
  /**
   * Spread first onto the pressable box, so what the frame sets itself, such as onPress and
   * testID, overrides the same props in here.
   */
  size: Omit<CardPressableBoxProps, 'children'>;
  /**
   * Takes effect only without a label, since a label switches the column to 'space-between'.
   */
  isCentered?: boolean;
  /**
   * A function rather than plain nodes, because the text colour is known only once the frame has
   * looked at its background.
   */
  children: (textColor: ColorKey) => ReactNode;
};

/** What showcase cards have in common. */
export function ShowcaseCard(props: FrameProps) {
  const {
    gradient,
    backgroundColor = 'backgroundSecondary',
    label,
    isCentered,
    testID,
    size,
    disabled,
    onPress,
    analytics,
    children,
  } = props;
  const { colors } = useDesignTheme();
  // Only the first colour of a gradient is weighed, so one that starts light and ends dark counts
  // as light. Without a gradient, the theme key is first looked up to get a colour value that can
  // be split into channels.
  const isLight = isLightColor(gradient?.colors[0] ?? colors[backgroundColor]);
  // A label and the texts are pushed to opposite ends. With the texts alone, 'space-between' would
  // leave them at the top, so they go to the bottom or the middle instead.
  const withoutLabel = isCentered ? 'center' : 'flex-end';
  return (
    <CardPressableBox
      {...size}
      // Its control is the button; a press beside it does the same.
      accessible={false}
      animation="scale"
      overflow="hidden"
      disabled={disabled}
      onPress={onPress}
      analytics={analytics}
      testID={testID}
    >
      <ShowcaseCardContent
        gradient={gradient}
        backgroundColor={backgroundColor}
        testID={`${testID}-bg`}
      >
        <Box
          flex={1}
          alignSelf="stretch"
          padding="m"
          justifyContent={label ? 'space-between' : withoutLabel}
        >
          {label ? <Label label={label} testID={`${testID}-label`} /> : null}
          {children(isLight ? 'backgroundPrimary' : 'contentPrimary')}
        </Box>
      </ShowcaseCardContent>
    </CardPressableBox>
  );
}

/** As the eye weighs red, green and blue. */
function isLightColor(color: string): boolean {
  // The weights add up to 1. With channels from 0 to 1, pure green gives 0.59 and counts as light,
  // pure red gives 0.3 and doesn't, and a sum of exactly 0.5 is still dark. A missing channel
  // counts as 0.
  const [red = 0, green = 0, blue = 0] = channels(color);
  return 0.3 * red + 0.59 * green + 0.11 * blue > 0.5;
}

type ContentProps = Pick<FrameProps, 'gradient' | 'backgroundColor'> & {
  borderRadius?: number;
  children: ReactNode;
  testID?: string;
};

/** The background of a card, under what it holds. */
function ShowcaseCardContent({ gradient, backgroundColor, children, ...box }: ContentProps) {
  // The gradient is spread after useAngle, so one that brings its own useAngle overrides the
  // false.
  return gradient ? (
    <LinearGradientBackground
      flex={1}
      flexDirection="row"
      gradient={{ useAngle: false, ...gradient }}
      {...box}
    >
      {children}
    </LinearGradientBackground>
  ) : (
    <Box flex={1} backgroundColor={backgroundColor} {...box}>
      {children}
    </Box>
  );
}

/**
 * Further box props are spread last and so override the defaults set here.
 */
const Label = ({ label, testID, ...box }: BoxProps & { label: string }) => (
  <Box
    alignSelf="flex-start"
    paddingHorizontal="xs"
    paddingVertical="tiny"
    borderRadius={12}
    backgroundColor="translucentBackdrop"
    testID={testID}
    {...box}
  >
    <Text variant="title-xs-bold" testID={`${testID}-text`}>
      {label}
    </Text>
  </Box>
);

type CardButtonProps = Pick<
  ShowcaseCardProps,
  'analytics' | 'button' | 'disabled' | 'onPress' | 'title' | 'testID'
>;

/** The control of a card. It's named after it, since several stand in a row. */
export const CardButton = (props: CardButtonProps) => (
  <Button
    size="small"
    color="black"
    disabled={props.disabled}
    onPress={props.onPress}
    accessibilityLabel={`${props.button}, ${props.title}`}
    analytics={props.analytics}
    testID={`${props.testID}-button`}
  >
    {props.button}
  </Button>
);
