import { HeaderHeightContext } from '@react-navigation/elements';
import { useState } from 'react';
import { Link } from 'vantu-ui/atoms/Link';
import { HEADER_HEIGHT } from 'vantu-ui/organisms/header/NavigationHeader';
import {
  SubmitOTPFormTemplateError,
  SubmitOTPScreenTemplate,
} from '@/components/codeEntry/SubmitOTPScreenTemplate';
import { OTPInput, type OTPInputProps } from '@/core/forms/otp/OTPInput';
import { delay } from '@/core/time/delay';
import { HALF_SEC_IN_MS } from '@/core/time/timeConstants';
import { GalleryFullScreen } from './GalleryFullScreen';
import { GallerySample } from './GallerySample';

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
    <GalleryFullScreen label="Page for a code">
      <HeaderHeightContext value={HEADER_HEIGHT}>
        <SubmitOTPScreenTemplate
          phoneNumber="(212) 555-0102"
          onSubmit={answerCode}
          onSendToDifferentNumberTap={() => {}}
          testID="code-page"
        />
      </HeaderHeightContext>
    </GalleryFullScreen>
  </>
);

function Code(props: Partial<OTPInputProps>) {
  const [value, setValue] = useState('');
  const [isError, setIsError] = useState(false);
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
          setIsError(false);
          setValue(text);
        }}
      />
      <Link label={`Refuse ${value || 'it'}`} onPress={refuse} testID={`${props.testID}-refuse`} />
    </>
  );
}

/** 000000 is wrong, and with 111111 the connection fails. */
async function answerCode(_phoneNumber: string, code: string) {
  await delay(HALF_SEC_IN_MS);
  if (code === '000000') throw new SubmitOTPFormTemplateError('That code isn’t right.');
  if (code === '111111') throw new Error('offline');
}
