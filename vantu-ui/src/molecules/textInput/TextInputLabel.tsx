/*
 * Draws a field's label; once collapsed it drops textVariant for title-s-regular, and a variant
 * passed with the other props is overridden, while a color is not.
 */
import { Text, type TextProps } from '../../atoms/Text';
import type { TextVariant } from '../../theme/typography';

interface TextInputLabelProps extends TextProps {
  /** It has made room for the value. */
  collapsed?: boolean;
  textVariant?: TextVariant;
}

export function TextInputLabel({ collapsed, textVariant, ...rest }: TextInputLabelProps) {
  const variant = collapsed ? undefined : textVariant;
  return <Text color="contentTertiary" {...rest} variant={variant ?? 'title-s-regular'} />;
}
