/*
 * Centred small print whose look callers can override, as their props come last.
 */
import { Text, type TextProps } from '../../atoms/Text';

export const DisclaimerText = (props: TextProps) => (
  <Text variant="title-xs-regular" color="contentTertiary" textAlign="center" {...props} />
);
