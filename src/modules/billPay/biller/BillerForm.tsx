/*
 * Collects name, account number and phone number of a biller, for a new one as well as for one
 * being edited. There are two ways out: saving right here, or going on to the address page with
 * what has been typed. The first needs the whole form to be valid, the second just the name and
 * account number, which is why that pair has a schema of its own that the others build on.
 */
import { valibotResolver } from '@hookform/resolvers/valibot';
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';
import { Controller, useForm, useWatch } from 'react-hook-form';
import * as v from 'valibot';
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { TextInput } from 'vantu-ui/molecules/textInput/TextInput';
import { QuestionPage } from '@/components/QuestionPage';
import { formatPhoneNumberForApi, toPhoneNumber } from '@/core/format/phone';
import { PhoneNumberControllerTextInput } from '@/core/forms/inputs/PhoneNumberControllerTextInput';
import { required, text } from '@/core/forms/schemas/checks';
import { phoneNumberSchema } from '@/core/forms/schemas/personSchemas';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { Biller } from '@/domain/billPay/endpoints';
import type { BillPayRoutes } from '../routes';
import { useSaveBiller } from './useSaveBiller';
import '../strings';

/**
 * Trimming comes before the check, so a name of spaces counts as missing. The messages are looked
 * up while this module loads; that works because imports, the strings among them, are evaluated
 * before this line.
 */
const accountSchema = v.object({
  name: v.pipe(text, v.trim(), required(templateTs1('billPayNameMissing'))),
  accountNumber: v.pipe(text, v.trim(), required(templateTs1('billPayAccountNumberMissing'))),
});
/**
 * For a biller without a known address, where the phone number can't be left blank. Spreading the
 * entries keeps all three fields on one level, as the form has them.
 */
const schema = v.object({ ...accountSchema.entries, ...phoneNumberSchema.entries });
/** For a biller whose address is known, which will do. */
const mailedSchema = v.object({
  ...accountSchema.entries,
  phoneNumber: v.union([v.literal(''), phoneNumberSchema.entries.phoneNumber]),
});

/**
 * Both limits go to the inputs as maxLength and not into the schemas, so they act on typing and
 * don't turn down a longer value that a biller already has.
 */
const NAME_MAX_LENGTH = 60;
const ACCOUNT_NUMBER_MAX_LENGTH = 32;

interface Props {
  title: string;
  /** One that is known already. */
  biller?: Biller;
  /** Below the fields. */
  children?: ReactNode;
}

/** Asks for what a bill says of who sent it. */
export function BillerForm({ title, biller, children }: Props) {
  const navigation = useNavigation<NativeStackNavigationProp<BillPayRoutes>>();
  // For a new biller both are undefined, and that is what later tells adding from editing.
  const { biller_id, address } = biller ?? {};
  // Errors first appear when a field is left and then follow each change. With a known address the
  // phone number may be blank or valid, but a half-typed one is still an error. Default values are
  // taken on the first render, so a different biller passed later wouldn't refill the fields.
  const { control, formState, handleSubmit, setFocus } = useForm({
    mode: 'onTouched',
    resolver: valibotResolver(address ? mailedSchema : schema),
    defaultValues: {
      name: biller?.name ?? '',
      accountNumber: biller?.account_number ?? '',
      phoneNumber: toPhoneNumber(biller?.phone_number),
    },
  });
  // Checked again on each change, apart from the form's own validity. With the name 'Water', the
  // account number '12', no phone number and no address, the form is invalid but this succeeds:
  // saving is disabled while the way to the address page is open.
  const account = v.safeParse(accountSchema, useWatch({ control }));
  const { save, isSaving } = useSaveBiller(biller_id);
  // Used by the button and by the enter key in the phone field. The key isn't held back by the
  // button's disabled state, but handleSubmit validates first and calls save only with valid,
  // trimmed values. A phone number is sent in place of the address; a blank one passes only where
  // an address is known, which is then sent instead.
  const submit = () =>
    void handleSubmit(({ name, accountNumber, phoneNumber }) =>
      save({
        name,
        account_number: accountNumber,
        ...(phoneNumber ? { phone_number: formatPhoneNumberForApi(phoneNumber) } : { address }),
      }),
    )();
  const enterAddress = () => {
    // The button is disabled in this case too; the check also tells TypeScript that output holds
    // the validated values.
    if (!account.success) return;
    const { name, accountNumber: account_number } = account.output;
    // Passes on the trimmed values, not the raw input. A phone number typed so far is left behind,
    // as the address takes its place. For a new biller, address and biller_id are undefined, and
    // the address page then starts with an empty, focused field.
    navigation.navigate('BillPayBillerAddress', {
      biller: { name, account_number, address, biller_id },
    });
  };
  return (
    <QuestionPage
      title={title}
      subtitle={templateTs1('billPayNewSubtitle')}
      footer={
        <Box gap="s">
          <Button
            color="productCash"
            disabled={!formState.isValid}
            loading={isSaving}
            onPress={submit}
            analytics={['BillPayNewBillerButton']}
            testID="bill-pay-new-continue"
          >
            {templateTs1(biller ? 'billPaySaveButton' : 'continue')}
          </Button>
          <Button
            variant="secondary"
            color="productCash"
            disabled={!account.success || isSaving}
            onPress={enterAddress}
            analytics={['BillPayBillerAddressButton']}
            testID="bill-pay-new-address"
          >
            {templateTs1(address ? 'billPayEditAddressButton' : 'billPayNoPhoneButton')}
          </Button>
        </Box>
      }
      testID="bill-pay-new-screen"
    >
      <Box gap="s">
        <Controller
          control={control}
          name="name"
          render={({ field: { onChange, ...field }, fieldState: { error } }) => (
            <TextInput
              {...field}
              label={templateTs1('billPayNameLabel')}
              onChangeText={onChange}
              isError={error !== undefined}
              tooltip={error?.message}
              onEnterKeyPress={() => setFocus('accountNumber')}
              autoFocusWithDelay={!biller}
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
          render={({ field: { onChange, ...field }, fieldState: { error } }) => (
            <TextInput
              {...field}
              label={templateTs1('billPayAccountNumberLabel')}
              onChangeText={onChange}
              onEnterKeyPress={() => setFocus('phoneNumber')}
              isError={error !== undefined}
              tooltip={error?.message ?? templateTs1('billPayAccountNumberHint')}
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
      {children}
    </QuestionPage>
  );
}
