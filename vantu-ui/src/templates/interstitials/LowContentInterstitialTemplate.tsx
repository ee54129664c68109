/*
 * Adapts the confirmation page to outcomes with a single button. It turns flat icon and colour
 * props into the shape that page takes, builds the button if there is somewhere to go, and passes
 * the remaining props through.
 */
import type { ReactNode } from 'react';
import { Button, type ButtonProps } from '../../molecules/button/Button';
import { getKitString } from '../../text/getKitString';
import type { ColorKey } from '../../theme/colors';
import { getProductButtonColor } from '../../theme/getProductColor';
import { Confirmation, type ConfirmationProps } from '../Confirmation';

interface LowContentInterstitialTemplateProps
  extends Omit<ConfirmationProps, 'icon' | 'iconColors' | 'footer'> {
  /** Without it there is no way on, and no button. */
  onContinue: (() => void) | null;
  primaryButtonLabel?: string;
  /**
   * Reaches the button as a list of one; an absent or empty key sends no analytics prop value at
   * all.
   */
  primaryAnalyticsKey?: string;
  loading?: boolean;
  iconName?: ConfirmationProps['icon'];
  iconColor?: ColorKey;
  circleColor?: ColorKey;
  circleBorderColor?: ColorKey;
  buttonPrimaryColor?: ButtonProps['color'];
  /** Takes the button's place. */
  customFooter?: ReactNode;
}

/** How something turned out, and the one way on. */
export function LowContentInterstitialTemplate(props: LowContentInterstitialTemplateProps) {
  const {
    onContinue,
    primaryButtonLabel,
    primaryAnalyticsKey,
    loading,
    iconName = 'AccountProfile',
    iconColor,
    circleColor,
    circleBorderColor,
    buttonPrimaryColor,
    customFooter,
    product = 'Brand',
    testID,
    ...page
  } = props;
  // The caller's colour comes before the product's, and the caller's label before the kit's text
  // for "continue".
  const button = onContinue ? (
    <Button
      color={buttonPrimaryColor ?? getProductButtonColor(product)}
      loading={loading}
      onPress={onContinue}
      analytics={primaryAnalyticsKey ? [primaryAnalyticsKey] : undefined}
      testID={`${testID}-footer-primary-button`}
    >
      {primaryButtonLabel ?? getKitString('continue')}
    </Button>
  ) : null;
  // The background stands before the spread, so a caller can replace it; the props after the
  // spread can't be overridden. A customFooter of null or undefined lets the button through, while
  // false takes its place.
  return (
    <Confirmation
      backgroundColor="backgroundSecondary"
      {...page}
      product={product}
      icon={iconName}
      iconColors={{ color: iconColor, circleColor, circleBorderColor }}
      footer={customFooter ?? button}
      testID={testID}
    />
  );
}
