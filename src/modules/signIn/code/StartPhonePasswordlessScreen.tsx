import { valibotResolver } from '@hookform/resolvers/valibot';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useForm } from 'react-hook-form';
import { Button } from 'vantu-ui/molecules/button/Button';
import { SignInPage } from '@/components/codeEntry/SignInPage';
import { toPhoneNumber } from '@/core/format/phone';
import { PhoneNumberControllerTextInput } from '@/core/forms/inputs/PhoneNumberControllerTextInput';
import { phoneNumberSchema } from '@/core/forms/schemas/personSchemas';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { SignInRoutes } from '../routes';
import { useSendFirstCode } from './useSendFirstCode';
import './strings';

type Props = NativeStackScreenProps<SignInRoutes, 'StartPhonePasswordless'>;

export function StartPhonePasswordlessScreen({ route }: Props) {
  const { isNewCustomer } = route.params;
  const { sendToPhone } = useSendFirstCode();
  const { control, formState, handleSubmit, resetField } = useForm({
    resolver: valibotResolver(phoneNumberSchema),
    defaultValues: { phoneNumber: toPhoneNumber(route.params.phoneNumber) },
  });
  const hasError = formState.errors.phoneNumber !== undefined;
  const submit = handleSubmit(({ phoneNumber }) => sendToPhone(phoneNumber, isNewCustomer));

  return (
    <SignInPage
      title={templateTs1('startPhonePasswordlessTitle')}
      subtitle={
        isNewCustomer
          ? templateTs1('startPhonePasswordlessNewCustomerSubtitle')
          : templateTs1('startPhonePasswordlessSubtitle')
      }
      footer={
        <Button
          loading={formState.isSubmitting}
          analytics={['StartPhonePasswordlessButton']}
          onPress={() => void submit()}
          testID="start-phone-passwordless-button"
        >
          {templateTs1('startPasswordlessButton')}
        </Button>
      }
    >
      <PhoneNumberControllerTextInput
        control={control}
        name="phoneNumber"
        label={templateTs1('startPhonePasswordlessLabel')}
        autoFocusWithDelay
        errorMessage={hasError ? templateTs1('phoneErrorText') : undefined}
        noTooltip
        onClearPress={() => resetField('phoneNumber', { defaultValue: '' })}
        onEnterKeyPress={() => void submit()}
        testID="phone-number-input"
      />
    </SignInPage>
  );
}
