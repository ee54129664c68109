import type { ReactNode } from 'react';
import { type ImageResizeMode, type ImageSourcePropType, StyleSheet } from 'react-native';
import { Box, type BoxProps } from '../../atoms/Box';
import { ThemedImage } from '../../atoms/ThemedImage';
import { useE2ETest } from '../../provider/E2ETestProvider';
import type { GradientKey } from '../../theme/gradients';
import { WEB_STYLES } from '../../theme/styles';
import { useDesignTheme } from '../../theme/useDesignTheme';
import { GradientBox } from '../GradientBox';
import { CardPressableBox, type CardPressableBoxProps } from './CardPressableBox';

type CardProps = Omit<CardPressableBoxProps, 'children'> &
  Omit<CardBackgroundProps, 'borderRadius'> & {
    variant?: 'elevated' | 'flat';
    children?: ReactNode;
  };

/** A rounded surface for what belongs together. With `onPress` the whole of it is one control. */
export function Card(props: CardProps) {
  const {
    variant = 'elevated',
    animation,
    style,
    gradient,
    gradientAngle,
    imageBackground,
    children,
    ...rest
  } = props;
  const { cardVariants } = useDesignTheme();
  const { isUnitTest } = useE2ETest();
  return (
    <CardPressableBox
      {...cardVariants.defaults}
      {...cardVariants[variant]}
      backgroundColor="backgroundSecondary"
      borderColor="borderTertiary"
      borderWidth={0}
      paddingHorizontal="s"
      marginBottom="l"
      accessible={Boolean(rest.onPress)}
      {...rest}
      animation={rest.onPress && !isUnitTest ? animation : 'none'}
      style={[variant === 'elevated' && WEB_STYLES.styles.shadow, style]}
    >
      <CardBackground
        gradient={gradient}
        gradientAngle={gradientAngle}
        imageBackground={imageBackground}
        borderRadius={cardVariants.defaults.borderRadius}
      />
      {children}
    </CardPressableBox>
  );
}

interface CardBoxProps extends BoxProps {
  /** Casts the shadow that browsers draw; phones have one in the theme's `cardVariants`. */
  hasWebShadow?: boolean;
}

/** The surface of a card that takes no press. */
export function CardBox({ hasWebShadow, style, ...rest }: CardBoxProps) {
  const { cardVariants } = useDesignTheme();
  return (
    <Box
      {...cardVariants.defaults}
      {...rest}
      style={[hasWebShadow && WEB_STYLES.styles.shadow, style]}
    />
  );
}

const SIDES = { left: 'flex-start', center: 'center', right: 'flex-end' } as const;

interface CardBackgroundProps {
  gradient?: GradientKey;
  /** In degrees, clockwise from straight up. */
  gradientAngle?: number;
  imageBackground?: {
    source: ImageSourcePropType;
    resizeMode?: ImageResizeMode;
    position: { width: number; height: number; align: keyof typeof SIDES };
  };
  borderRadius: number;
}

/** What lies between a card and its content: a gradient, a picture at one end, or both. */
function CardBackground(props: CardBackgroundProps) {
  const { gradient, gradientAngle, imageBackground, borderRadius } = props;
  if (!gradient && !imageBackground) return null;
  const { source, resizeMode, position } = imageBackground ?? {};
  return (
    <Box style={StyleSheet.absoluteFill} borderRadius={borderRadius} overflow="hidden">
      {gradient ? (
        <GradientBox
          colors={gradient}
          useAngle={gradientAngle !== undefined}
          angle={gradientAngle}
          style={StyleSheet.absoluteFill}
        />
      ) : null}
      {position ? (
        <Box flex={1} justifyContent="center" alignItems={SIDES[position.align]}>
          <ThemedImage
            source={source}
            resizeMode={resizeMode}
            width={position.width}
            height={position.height}
          />
        </Box>
      ) : null}
    </Box>
  );
}
