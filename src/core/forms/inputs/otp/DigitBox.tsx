import { Platform, StyleSheet } from 'react-native';
import { PlatformTextInput } from 'vantu-ui/atoms/PlatformTextInput';
import type { PlatformTextInputProps } from 'vantu-ui/atoms/platformTextInputProps';
import { BlinkingCursor } from 'vantu-ui/molecules/passcode/BlinkingCursor';
import { PasscodeBox } from 'vantu-ui/molecules/passcode/PasscodeBox';
import { TypedDigit } from 'vantu-ui/molecules/passcode/TypedDigit';
import type { ColorKey } from 'vantu-ui/theme/colors';

interface DigitBoxProps extends PlatformTextInputProps {
  digit: string;
  isActive: boolean;
  isError: boolean;
  accent: ColorKey;
}

/** One box of a code. The input itself lies unseen over the digit that is drawn. */
export function DigitBox({ digit, isActive, isError, accent, ...input }: DigitBoxProps) {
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
  unseen: { opacity: Platform.OS === 'web' ? 0 : 0.02 },
});
