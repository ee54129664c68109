import { type ReactNode, useEffect, useState } from 'react';
import { useAccessibilityAnnouncement } from '../../accessibility/useAccessibilityAnnouncement';
import { Box, type BoxProps } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { triggerNotificationErrorHaptic } from '../../haptics/haptics';
import { getKitString } from '../../strings/getKitString';
import type { ColorKey } from '../../theme/colors';
import { useDesignTheme } from '../../theme/useDesignTheme';
import { AmountFooter } from './AmountFooter';
import { AmountRow } from './AmountRow';
import AnimatedCharacter from './AnimatedCharacter';
import CurrencyText from './CurrencyText';
import { CURRENCY_DEFAULT_DECIMAL_PLACES, CURRENCY_DEFAULT_WHOLE_PLACES } from './currencyPlaces';
import { formatCurrency } from './formatCurrency';
import { generateAnimatedCharacterData } from './generateAnimatedCharacterData';
import { parseCurrency } from './parseCurrency';

interface SimpleCurrencyInputProps extends BoxProps {
  label?: string;
  /** What the keypad has made of the amount so far. */
  value?: string | number;
  showSymbol?: boolean;
  currencySymbol?: string;
  decimalPlaces?: number;
  wholePlaces?: number;
  footer?: ReactNode;
  /** Stands in the footer's place. */
  errorText?: string;
  onChange?: (amount: number) => void;
  textColor?: ColorKey;
  footerTextColor?: ColorKey;
  errorTextColor?: ColorKey;
  hapticFeedback?: boolean;
}

const FONT_SIZE = 64;
const LONG_AMOUNT_FONT_SIZE = 42;
const LONG_AMOUNT_LENGTH = 9;

/** The large amount above the keypad. */
export default function SimpleCurrencyInput(props: SimpleCurrencyInputProps) {
  const {
    label = getKitString('simpleCurrencyInputLabel'),
    value = '0',
    showSymbol = true,
    currencySymbol = '$',
    decimalPlaces = CURRENCY_DEFAULT_DECIMAL_PLACES,
    wholePlaces = CURRENCY_DEFAULT_WHOLE_PLACES,
    footer,
    errorText,
    onChange,
    textColor = 'contentPrimary',
    footerTextColor = 'contentSecondary',
    errorTextColor = 'accentE',
    hapticFeedback,
    testID,
    ...rest
  } = props;
  const { colors } = useDesignTheme();
  const [hideOnMount, setHideOnMount] = useState(true);
  const typed = String(value);
  const formatted = formatCurrency({ value: typed, decimalPlaces, wholePlaces });
  const amount = parseCurrency(formatted);
  const isLong = currencySymbol.length + formatted.length >= LONG_AMOUNT_LENGTH;
  const fontSize = isLong ? LONG_AMOUNT_FONT_SIZE : FONT_SIZE;

  useEffect(() => setHideOnMount(false), []);
  useEffect(() => onChange?.(amount), [amount, onChange]);
  useEffect(() => {
    if (errorText && hapticFeedback) triggerNotificationErrorHaptic();
  }, [errorText, hapticFeedback]);
  useAccessibilityAnnouncement({
    stringToAnnounce: errorText ?? '',
    shouldAnnounce: Boolean(errorText),
  });

  return (
    <Box width="100%" alignItems="center" testID={testID} {...rest}>
      <Text
        variant="title-s-bold"
        color={textColor}
        textAlign="center"
        marginBottom="xs"
        testID={`${testID}-label`}
      >
        {label}
      </Text>
      <AmountRow accessibilityLabel={`${showSymbol ? currencySymbol : ''}${typed}`}>
        {showSymbol ? (
          <CurrencyText style={{ fontSize, color: colors[textColor] }}>
            {currencySymbol}
          </CurrencyText>
        ) : null}
        {generateAnimatedCharacterData(typed, formatted, decimalPlaces).map(
          ({ key, ...record }) => (
            <Box key={key} marginBottom="xs">
              <AnimatedCharacter
                {...record}
                fontSize={fontSize}
                hideOnMount={hideOnMount}
                color={textColor}
              />
            </Box>
          ),
        )}
      </AmountRow>
      <AmountFooter
        footer={footer}
        errorText={errorText}
        footerTextColor={footerTextColor}
        errorTextColor={errorTextColor}
        testID={testID}
      />
    </Box>
  );
}
