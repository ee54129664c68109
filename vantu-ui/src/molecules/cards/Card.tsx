import type { ReactNode } from 'react';
import { useE2ETest } from '../../provider/E2ETestProvider';
import { useDesignTheme } from '../../theme/useDesignTheme';
import { WEB_STYLES } from '../../theme/webStyles';
import { CardBackground, type CardBackgroundProps } from './CardBackground';
import { CardPressableBox, type CardPressableBoxProps } from './CardPressableBox';

type CardProps = Omit<CardPressableBoxProps, 'children'> &
  Omit<CardBackgroundProps, 'borderRadius'> & {
    variant?: 'elevated' | 'flat';
    children?: ReactNode;
  };

/** A rounded surface for what belongs together. With `onPress` the whole of it is one control. */
export function Card(props: CardProps) {
  const { variant = 'elevated', animation, style, ...others } = props;
  const { gradient, gradientAngle, imageBackground, children, ...rest } = others;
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
