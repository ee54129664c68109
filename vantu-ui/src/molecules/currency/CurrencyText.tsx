import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { baseCurrencyTextStyles } from './baseCurrencyTextStyles';

export default function CurrencyText({ style, ...rest }: ComponentProps<typeof Text>) {
  return <Text {...rest} allowFontScaling={false} style={[baseCurrencyTextStyles.text, style]} />;
}
