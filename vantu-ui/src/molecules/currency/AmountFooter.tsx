import type { ReactNode } from 'react';
import { AnimatedBox } from '../../atoms/AnimatedBox';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import type { ColorKey } from '../../theme/colors';
import { TYPOGRAPHY } from '../../theme/typography';
import { isWeb } from '../../utils/platform';

interface AmountFooterProps {
  footer?: ReactNode;
  errorText?: string;
  footerTextColor: ColorKey;
  errorTextColor: ColorKey;
  testID?: string;
}

const VARIANT = 'title-s-regular';

/** The line under an amount. Its room is kept while there is nothing to say. */
export function AmountFooter(props: AmountFooterProps) {
  const { footer, errorText, footerTextColor, errorTextColor, testID } = props;
  const line = (text: string, color: ColorKey, name: string) => (
    <Text variant={VARIANT} color={color} textAlign="center" testID={`${testID}-${name}`}>
      {text}
    </Text>
  );
  return (
    <Box
      marginTop={isWeb ? 'xs' : undefined}
      marginBottom="xl"
      minHeight={TYPOGRAPHY[VARIANT].lineHeight}
    >
      {errorText ? (
        <AnimatedBox key="error">{line(errorText, errorTextColor, 'tooltip')}</AnimatedBox>
      ) : null}
      {footer && !errorText ? (
        <AnimatedBox key="footer">
          {typeof footer === 'string' ? line(footer, footerTextColor, 'footer-text') : footer}
        </AnimatedBox>
      ) : null}
    </Box>
  );
}
