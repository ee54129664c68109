/*
 * Makes a footer button whose kind callers can't change: `variant` follows their props.
 */
import { FooterButton, type FooterButtonProps, type FooterButtonVariant } from './FooterButton';

export const createModularInterstitialFooterButton =
  (variant: FooterButtonVariant) => (props: FooterButtonProps) => (
    <FooterButton {...props} variant={variant} />
  );
