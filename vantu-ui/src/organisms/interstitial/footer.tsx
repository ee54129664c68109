import type { ReactNode } from 'react';
import { Box, type BoxStyleProps } from '../../atoms/Box';
import { Text, type TextProps } from '../../atoms/Text';
import { Button, type ButtonProps } from '../../molecules/button/Button';
import { getProductButtonColor } from '../../theme/getProductColor';
import type { SpacingKey } from '../../theme/spacing';
import { useProductContext } from './ProductProvider';

export const ButtonsContainer = ({ children }: { children?: ReactNode }) => (
  <Box marginBottom="xl">{children}</Box>
);

/** The small print above a page's buttons. */
export const Disclaimer = ({ testID, ...rest }: TextProps) => (
  <Text
    variant="title-xs-regular"
    color="contentTertiary"
    marginHorizontal="xxl"
    marginBottom="m"
    textAlign="center"
    {...rest}
    testID={`${testID}-footer-disclaimer`}
  />
);

type FooterButtonVariant = 'primary' | 'secondary' | 'tertiary';

type Margins = Partial<Record<Extract<keyof BoxStyleProps, `margin${string}`>, SpacingKey>>;

export type FooterButtonProps = Omit<ButtonProps, 'variant'> & {
  /** Laid over the margins that buttons of this kind have. */
  margins?: Margins;
};

const TOP_MARGINS = { primary: undefined, secondary: 'm', tertiary: 'tiny' } as const;

/** A tertiary button's own height already holds room below its label. */
const TERTIARY_BOTTOM_MARGIN = -12;

/** The page's product gives the button its colour, unless the caller names one. */
function FooterButton(props: FooterButtonProps & { variant: FooterButtonVariant }) {
  const { margins, variant, testID, ...button } = props;
  const product = useProductContext();
  const isPulledDown = variant === 'tertiary' && !margins?.marginBottom;
  return (
    <Box
      // The margin of a side would win over `margin`, which means all of them.
      marginHorizontal={margins?.margin ? undefined : 'm'}
      marginTop={TOP_MARGINS[variant]}
      {...margins}
      style={isPulledDown && { marginBottom: TERTIARY_BOTTOM_MARGIN }}
    >
      <Button
        color={getProductButtonColor(product)}
        {...button}
        variant={variant}
        testID={`${testID}-footer-${variant}-button`}
      />
    </Box>
  );
}

const createModularInterstitialFooterButton =
  (variant: FooterButtonVariant) => (props: FooterButtonProps) => (
    <FooterButton {...props} variant={variant} />
  );

export const PrimaryButton = createModularInterstitialFooterButton('primary');
export const SecondaryButton = createModularInterstitialFooterButton('secondary');
export const TertiaryButton = createModularInterstitialFooterButton('tertiary');
