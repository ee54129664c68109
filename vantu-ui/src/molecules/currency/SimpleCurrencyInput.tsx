import { type ComponentProps, type ReactNode, useEffect, useRef, useState } from 'react';
import { Text as PlainText, StyleSheet } from 'react-native';
import {
  useAccessibilityAnnouncement,
  useImperativeAccessibilityAnnouncement,
} from '../../accessibility/AnnouncementContext';
import { AnimatedBox } from '../../atoms/AnimatedBox';
import { Box, type BoxProps } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { triggerNotificationErrorHaptic } from '../../haptics/triggerHaptic';
import { useIsEnlarged } from '../../hooks/useIsEnlarged';
import { useIsScreenFocused } from '../../hooks/useIsScreenFocused';
import { useThemedWindowDimensions } from '../../hooks/useThemedWindowDimensions';
import type { Motion } from '../../motion/motions';
import { getKitString } from '../../text/getKitString';
import { COLORS, type ColorKey } from '../../theme/colors';
import { FONT_FAMILY, TYPOGRAPHY } from '../../theme/typography';
import { useDesignTheme } from '../../theme/useDesignTheme';
import { isWeb } from '../../utils/platform';
import { HALF_SEC_IN_MS } from '../../utils/timing';
import { AmountRow } from './AmountRow';
import {
  CURRENCY_DEFAULT_DECIMAL_PLACES,
  CURRENCY_DEFAULT_WHOLE_PLACES,
  formatCurrency,
  generateAnimatedCharacterData,
  parseCurrency,
} from './formatCurrency';

interface SimpleCurrencyInputProps extends BoxProps {
  label?: string;
  /** On a page without another heading. */
  isLabelHeading?: boolean;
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
const LINE_HEIGHT = 68;
/** On an enlarged page, where all digits of an amount share this width. */
const ROOM_FOR_DIGITS = 250;
/** Leaves an enlarged page room for the account below the amount. */
const LOW_LINE_HEIGHT = 46;

/** The large amount above the keypad. */
export default function SimpleCurrencyInput(props: SimpleCurrencyInputProps) {
  const {
    label = getKitString('simpleCurrencyInputLabel'),
    isLabelHeading,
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
  const spoken = `${showSymbol ? currencySymbol : ''}${typed}`;
  const length = currencySymbol.length + formatted.length;
  const usualSize = length >= LONG_AMOUNT_LENGTH ? LONG_AMOUNT_FONT_SIZE : FONT_SIZE;
  const fontSize = useIsEnlarged()
    ? Math.min(LONG_AMOUNT_FONT_SIZE, ROOM_FOR_DIGITS / length)
    : usualSize;

  useEffect(() => setHideOnMount(false), []);
  useEffect(() => onChange?.(amount), [amount, onChange]);
  useEffect(() => {
    if (errorText && hapticFeedback) triggerNotificationErrorHaptic();
  }, [errorText, hapticFeedback]);
  // Money that has moved may leave an error on the page below.
  const isShown = useIsScreenFocused();
  useAccessibilityAnnouncement({
    stringToAnnounce: errorText ?? '',
    shouldAnnounce: isShown && Boolean(errorText),
  });
  useSayAmount(spoken);

  return (
    <Box width="100%" alignItems="center" testID={testID} {...rest}>
      <Text
        accessibilityRole={isLabelHeading ? 'header' : undefined}
        variant="title-s-bold"
        color={textColor}
        textAlign="center"
        marginBottom="xs"
        testID={`${testID}-label`}
      >
        {label}
      </Text>
      <AmountRow accessibilityLabel={spoken}>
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

/** The keys say only themselves. What they have made is said once they rest. */
function useSayAmount(amount: string): void {
  const announce = useImperativeAccessibilityAnnouncement();
  const lastSaid = useRef(amount);
  useEffect(() => {
    if (amount === lastSaid.current) return;
    const timer = setTimeout(() => {
      lastSaid.current = amount;
      announce(amount, 'polite');
    }, HALF_SEC_IN_MS);
    return () => clearTimeout(timer);
  }, [amount, announce]);
}

interface AnimatedCharacterProps {
  char: string;
  fontSize: number;
  /** The character was there from the start and doesn't enter. */
  hideOnMount?: boolean;
  isTrailing?: boolean;
  color?: ColorKey;
}

const ANIMATION_DURATION = 200;
const ENTERING: Motion = { opacity: 0, scale: 0.5, durationMs: ANIMATION_DURATION };
const LEAVING: Motion = { opacity: 0, scale: 0, durationMs: ANIMATION_DURATION };
const HALF_OPACITY = '80';

function AnimatedCharacter(props: AnimatedCharacterProps) {
  const { char, fontSize, hideOnMount, isTrailing, color = 'contentPrimary' } = props;
  const { colors } = useDesignTheme();
  const textColor = `${colors[color]}${isTrailing ? HALF_OPACITY : ''}`;
  return (
    <AnimatedBox entering={ENTERING} exiting={LEAVING} disabledEntering={hideOnMount}>
      <CurrencyText style={{ fontSize, color: textColor }}>{char}</CurrencyText>
    </AnimatedBox>
  );
}

function CurrencyText({ style, ...rest }: ComponentProps<typeof PlainText>) {
  const lineHeight = useIsEnlarged() ? LOW_LINE_HEIGHT : LINE_HEIGHT;
  return (
    <PlainText
      {...rest}
      allowFontScaling={false}
      style={[baseCurrencyTextStyles.text, { lineHeight }, style]}
    />
  );
}

interface AmountFooterProps {
  footer?: ReactNode;
  errorText?: string;
  footerTextColor: ColorKey;
  errorTextColor: ColorKey;
  testID?: string;
}

const VARIANT = 'title-s-regular';
const SMALL_PHONE_HEIGHT = 600;

/**
 * The text under an amount. The room for two lines of it is always kept, so that nothing jumps; on the smallest phones,
 * which need it for what stands below, for one.
 */
function AmountFooter(props: AmountFooterProps) {
  const { footer, errorText, footerTextColor, errorTextColor, testID } = props;
  const { spacing } = useDesignTheme();
  const isSmallPhone = useThemedWindowDimensions().height < SMALL_PHONE_HEIGHT;
  const line = (text: string, color: ColorKey, name: string) => (
    <Text variant={VARIANT} color={color} textAlign="center" testID={`${testID}-${name}`}>
      {text}
    </Text>
  );
  return (
    <Box
      width="100%"
      marginTop={isWeb ? 'xs' : undefined}
      minHeight={TYPOGRAPHY[VARIANT].lineHeight + (isSmallPhone ? 0 : spacing.xl)}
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

const baseCurrencyTextStyles = StyleSheet.create({
  text: {
    fontFamily: FONT_FAMILY.INTER_BOLD,
    fontWeight: 'bold',
    color: COLORS.colors.contentPrimary,
  },
});
