import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { startPhonePasswordless } from '@/core/auth/startPasswordless';
import { formatPhoneNumberForApi } from '@/core/format/phone/formatPhoneNumberForApi';
import { useAppDispatch } from '@/core/store/hooks';
import { updateLoginPhoneNumber } from '@/core/store/slices/loginSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { DigitsField } from '../components/DigitsField';
import { PillButton } from '../components/PillButton';
import { SignInLayout } from '../components/SignInLayout';
import { signInErrorText } from '../rules/signInErrorText';

export function StartPhonePasswordlessScreen() {
  const { navigate } = useNavigation();
  const dispatch = useAppDispatch();
  const [phoneNumber, setPhoneNumber] = useState('');
  const [error, setError] = useState<string>();
  const [isSending, setIsSending] = useState(false);

  const sendCode = async () => {
    if (phoneNumber.replace(/\D/g, '').length !== 10) {
      setError(templateTs1('signInPhoneError'));
      return;
    }
    setIsSending(true);
    try {
      await startPhonePasswordless(formatPhoneNumberForApi(phoneNumber));
      dispatch(updateLoginPhoneNumber(phoneNumber));
      navigate('CompletePhonePasswordless');
    } catch (thrown) {
      setError(signInErrorText(thrown, 'signInFailed'));
    } finally {
      setIsSending(false);
    }
  };

  return (
    <SignInLayout
      header={templateTs1('signInPhoneHeader')}
      subheader={templateTs1('signInPhoneSubheader')}
    >
      <DigitsField
        autoComplete="tel-national"
        error={error}
        inputMode="tel"
        label={templateTs1('signInPhoneLabel')}
        value={phoneNumber}
        onChangeText={(text) => {
          setPhoneNumber(text);
          setError(undefined);
        }}
        onSubmitEditing={() => void sendCode()}
      />
      <PillButton
        isDisabled={isSending}
        text={templateTs1('signInContinue')}
        onPress={() => void sendCode()}
      />
    </SignInLayout>
  );
}
