import { useEffect, useId, useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { PlatformTextInput } from 'vantu-ui/atoms/PlatformTextInput';
import type { PlatformTextInputProps } from 'vantu-ui/atoms/platformTextInputProps';
import { useHapticOnErrorEffect } from 'vantu-ui/haptics/hapticHooks';
import { BlinkingCursor } from 'vantu-ui/molecules/passcode/BlinkingCursor';
import { PasscodeBox } from 'vantu-ui/molecules/passcode/PasscodeBox';
import { TypedDigit } from 'vantu-ui/molecules/passcode/TypedDigit';
import { ClearInput } from 'vantu-ui/molecules/textInput/TextInputRightNode';
import { TextInputTooltip } from 'vantu-ui/molecules/textInput/TextInputTooltip';
import { useFocusDelay } from 'vantu-ui/molecules/textInput/useFocusDelay';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { getProductColor } from 'vantu-ui/theme/getProductColor';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useFocusWithin } from '../useFocusWithin';
import { usePasscodeBoxes } from './usePasscodeBoxes';
import './strings';

export interface OTPInputProps {
  /** Four for passcodes, six for one-time codes. */
  passcodeLength: number;
  value: string;
  onChangeText: (text: string) => void;
  onBlur?: () => void;
  isError?: boolean;
  errorText?: string;
  tooltip?: string;
  tooltipLink?: string;
  tooltipLinkColor?: ColorKey;
  onTooltipLinkPress?: () => void;
  onClearPress?: () => void;
  product?: ProductName;
  dotsAccessibilityLabel?: string;
  testID?: string;
}

const ONE_TIME_CODE_LENGTH = 6;
/** Kept free, so that the boxes stay as they are when the button shows. */
const CLEAR_BUTTON_WIDTH = 32;

/** One box for each digit of a one-time code or passcode. */
export function OTPInput(props: OTPInputProps) {
  const {
    passcodeLength,
    isError = false,
    errorText,
    onClearPress,
    product,
    testID,
    onBlur,
    dotsAccessibilityLabel,
    tooltip,
    tooltipLink,
    tooltipLinkColor,
    onTooltipLinkPress,
  } = props;
  const { passcodeArray, focusedIndex, inputs, entry, ...keys } = usePasscodeBoxes(props);
  const message = isError ? errorText : undefined;
  // An error is said when it comes and brings the focus back: the boxes say it only to who has left them since.
  const [errorOnLeave, setErrorOnLeave] = useState<string>();
  const { isWithin, enter, leave } = useFocusWithin(() => {
    setErrorOnLeave(message);
    onBlur?.();
  });
  const accent = getProductColor({ product: product ?? 'Brand', variant: 'Primary' });
  const label = dotsAccessibilityLabel ?? templateTs1('otpInputAccessibilityLabel');
  // What stays the customer's secret isn't read aloud.
  const isPasscode = passcodeLength !== ONE_TIME_CODE_LENGTH;
  const isEmpty = passcodeArray.every((digit) => !digit);
  const tooltipID = useId();
  const description = {
    'aria-describedby': message && message === errorOnLeave ? tooltipID : undefined,
    'aria-invalid': isError,
  };

  useFocusDelay(entry, true, label);
  useHapticOnErrorEffect(true, isError);
  useEffect(() => {
    if (isError && isEmpty) entry.current.focus();
  }, [isError, isEmpty, entry]);

  const clear = () => {
    keys.clear();
    onClearPress?.();
  };

  return (
    <Box testID={testID}>
      <Box flexDirection="row" alignItems="center" gap="xs">
        {passcodeArray.map((digit, index) => (
          <DigitBox
            // biome-ignore lint/suspicious/noArrayIndexKey: a box is its place
            key={index}
            ref={(input) => {
              inputs.current[index] = input;
            }}
            digit={digit}
            isActive={isWithin && index === focusedIndex}
            isError={isError}
            accent={accent.themeColorKey}
            autoComplete={isPasscode ? 'off' : 'one-time-code'}
            secureTextEntry={isPasscode}
            accessibilityLabel={templateTs1('otpInputDigitAccessibilityLabel', {
              label,
              position: index + 1,
              count: passcodeLength,
            })}
            {...description}
            onFocus={() => {
              enter();
              keys.enter(index);
            }}
            onBlur={leave}
            onChangeText={(text) => keys.type(index, text)}
            onKeyPress={({ nativeEvent }) => keys.press(nativeEvent.key)}
            testID={`${testID}-${index}`}
          />
        ))}
        {onClearPress ? (
          <Box width={CLEAR_BUTTON_WIDTH}>
            {isEmpty ? null : <ClearInput onPress={clear} testID={testID} />}
          </Box>
        ) : null}
      </Box>
      <TextInputTooltip
        paddingHorizontal="none"
        tooltip={message ?? tooltip}
        isError={Boolean(message)}
        tooltipLink={tooltipLink}
        tooltipLinkColor={tooltipLinkColor}
        onTooltipLinkPress={onTooltipLinkPress}
        product={product}
        nativeID={tooltipID}
        testID={testID}
      />
    </Box>
  );
}

interface DigitBoxProps extends PlatformTextInputProps {
  digit: string;
  isActive: boolean;
  isError: boolean;
  accent: ColorKey;
}

/** One box of a code. The input itself lies unseen over the digit that is drawn. */
function DigitBox({ digit, isActive, isError, accent, ...input }: DigitBoxProps) {
  return (
    <PasscodeBox
      variant={isActive ? 'active' : 'empty'}
      flexShrink={1}
      {...(isError && { borderColor: 'accentE' })}
    >
      {isActive && !digit ? <BlinkingCursor color={accent} /> : null}
      {digit ? <TypedDigit key={digit} digit={digit} /> : null}
      <PlatformTextInput
        keyboardType="number-pad"
        caretHidden
        selectTextOnFocus
        {...input}
        value={digit}
        style={[StyleSheet.absoluteFill, styles.unseen]}
      />
    </PasscodeBox>
  );
}

const styles = StyleSheet.create({
  // Phones give no touches to what can't be seen at all.
  // iPhones enlarge the whole page around a field whose type is smaller than 16.
  unseen: { opacity: Platform.OS === 'web' ? 0 : 0.02, fontSize: 16 },
});
