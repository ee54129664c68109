import { Box, type BoxProps } from '../../atoms/Box';
import { useDesignTheme } from '../../theme/useDesignTheme';
import { WEB_STYLES } from '../../theme/webStyles';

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
