import { valibotResolver } from '@hookform/resolvers/valibot';
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { Controller, useForm, useWatch } from 'react-hook-form';
import * as v from 'valibot';
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { TextInput } from 'vantu-ui/molecules/textInput/TextInput';
import { QuestionPage } from '@/components/QuestionPage';
import { formatPhoneNumberForApi } from '@/core/format/phone';
import { PhoneNumberControllerTextInput } from '@/core/forms/inputs/PhoneNumberControllerTextInput';
import { required, text } from '@/core/forms/schemas/checks';
import { phoneNumberSchema } from '@/core/forms/schemas/personSchemas';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { BillPayRoutes } from '../routes';
import { useAddBiller } from './useAddBiller';
import '../strings';

const accountSchema = v.object({
  name: v.pipe(text, v.trim(), required()),
  accountNumber: v.pipe(text, v.trim(), required()),
});
const schema = v.object({ ...accountSchema.entries, ...phoneNumberSchema.entries });

const NAME_MAX_LENGTH = 60;
const ACCOUNT_NUMBER_MAX_LENGTH = 32;

/** Asks for what a bill says of who sent it. */
export function BillPayAddBillerScreen() {
  const navigation = useNavigation<NativeStackNavigationProp<BillPayRoutes>>();
  const { control, formState, handleSubmit, setFocus } = useForm({
    mode: 'onTouched',
    resolver: valibotResolver(schema),
    defaultValues: { name: '', accountNumber: '', phoneNumber: '' },
  });
  const account = v.safeParse(accountSchema, useWatch({ control }));
  const { add, isAdding } = useAddBiller();
  const submit = () =>
    void handleSubmit(({ name, accountNumber, phoneNumber }) =>
      add({
        name,
        account_number: accountNumber,
        phone_number: formatPhoneNumberForApi(phoneNumber),
      }),
    )();
  return (
    <QuestionPage
      title={templateTs1('billPayNewTitle')}
      subtitle={templateTs1('billPayNewSubtitle')}
      footer={
        <Box gap="s">
          <Button
            color="productCash"
            disabled={!formState.isValid}
            loading={isAdding}
            onPress={submit}
            analytics={['BillPayNewBillerButton']}
            testID="bill-pay-new-continue"
          >
            {templateTs1('continue')}
          </Button>
          <Button
            variant="secondary"
            color="productCash"
            disabled={!account.success || isAdding}
            onPress={() =>
              account.success && navigation.navigate('BillPayBillerAddress', account.output)
            }
            analytics={['BillPayBillerAddressButton']}
            testID="bill-pay-new-address"
          >
            {templateTs1('billPayNoPhoneButton')}
          </Button>
        </Box>
      }
      testID="bill-pay-new-screen"
    >
      <Box gap="s">
        <Controller
          control={control}
          name="name"
          render={({ field: { onChange, ...field } }) => (
            <TextInput
              {...field}
              label={templateTs1('billPayNameLabel')}
              onChangeText={onChange}
              onEnterKeyPress={() => setFocus('accountNumber')}
              autoFocusWithDelay
              autoComplete="off"
              autoCorrect={false}
              autoCapitalize="words"
              maxLength={NAME_MAX_LENGTH}
              product="Cash"
              testID="bill-pay-name"
            />
          )}
        />
        <Controller
          control={control}
          name="accountNumber"
          render={({ field: { onChange, ...field } }) => (
            <TextInput
              {...field}
              label={templateTs1('billPayAccountNumberLabel')}
              onChangeText={onChange}
              onEnterKeyPress={() => setFocus('phoneNumber')}
              tooltip={templateTs1('billPayAccountNumberHint')}
              autoComplete="off"
              autoCorrect={false}
              autoCapitalize="characters"
              maxLength={ACCOUNT_NUMBER_MAX_LENGTH}
              product="Cash"
              testID="bill-pay-account-number"
            />
          )}
        />
        <PhoneNumberControllerTextInput
          control={control}
          name="phoneNumber"
          label={templateTs1('billPayPhoneLabel')}
          noTooltip
          errorMessage={formState.errors.phoneNumber?.message}
          onEnterKeyPress={submit}
          product="Cash"
          testID="bill-pay-phone"
        />
      </Box>
    </QuestionPage>
  );
}
