/*
 * Shows the code input as a one-time code and as a passcode, each with a link that plays the part
 * of a refused code.
 */
import { useState } from 'react';
import { Link } from 'vantu-ui/atoms/Link';
import { OTPInput, type OTPInputProps } from '@/core/forms/inputs/otp/OTPInput';
import { GallerySample } from './GallerySample';

/**
 * Holds value and error for OTPInput. Length, error text and clearing stand before the spread, so
 * a sample may replace them; value, isError and onChangeText stand after it and stay under this
 * state.
 */
function Code(props: Partial<OTPInputProps>) {
  const [value, setValue] = useState('');
  const [isError, setIsError] = useState(false);
  // Empties the input and marks the error together, as after a wrong code.
  const refuse = () => {
    setValue('');
    setIsError(true);
  };
  return (
    <>
      <OTPInput
        passcodeLength={6}
        errorText="That code isn’t right."
        onClearPress={() => setValue('')}
        {...props}
        value={value}
        isError={isError}
        onChangeText={(text) => {
          // The next input takes the error away.
          setIsError(false);
          setValue(text);
        }}
      />
      <Link label={`Refuse ${value || 'it'}`} onPress={refuse} testID={`${props.testID}-refuse`} />
    </>
  );
}

export const GalleryCodeInputs = () => (
  <>
    <GallerySample label="One-time code">
      <Code
        tooltip="Didn’t get a code?"
        tooltipLink="Send it again"
        onTooltipLinkPress={() => {}}
        testID="code"
      />
    </GallerySample>
    <GallerySample label="Passcode">
      <Code passcodeLength={4} dotsAccessibilityLabel="Passcode" product="Invest" testID="pin" />
    </GallerySample>
  </>
);
