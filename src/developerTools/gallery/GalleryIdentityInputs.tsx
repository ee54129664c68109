/*
 * Builds one form of identity and bank fields, validated by a single merged valibot schema, and
 * prints its live values as JSON underneath. The control from useForm reaches the nine inputs
 * through field(), so they read and write one form state, and watch() reads that same state back
 * for the printout. Nothing is submitted here: a field is checked when it loses focus.
 */
import { valibotResolver } from '@hookform/resolvers/valibot';
import { useForm } from 'react-hook-form';
import * as v from 'valibot';
import { Text } from 'vantu-ui/atoms/Text';
import {
  AccountNumberControllerTextInput,
  RoutingNumberControllerTextInput,
} from '@/core/forms/inputs/bankNumberInputs';
import { DateOfBirthControllerTextInput } from '@/core/forms/inputs/DateOfBirthControllerTextInput';
import { EmailControllerTextInput } from '@/core/forms/inputs/EmailControllerTextInput';
import {
  FirstNameControllerTextInput,
  LastNameControllerTextInput,
} from '@/core/forms/inputs/NameControllerTextInput';
import { PhoneNumberControllerTextInput } from '@/core/forms/inputs/PhoneNumberControllerTextInput';
import { SsnOrItinControllerTextInput } from '@/core/forms/inputs/SsnOrItinControllerTextInput';
import { TaxIdLastFourControllerTextInput } from '@/core/forms/inputs/TaxIdLastFourControllerTextInput';
import {
  accountNumberSchema,
  routingNumberSchema,
  taxIdLastFourSchema,
} from '@/core/forms/schemas/codeSchemas';
import { defaultDobSchema } from '@/core/forms/schemas/dobSchemas';
import { nameSchema, phoneNumberSchema } from '@/core/forms/schemas/personSchemas';
import { ssnSchema } from '@/core/forms/schemas/ssnSchemas';

/**
 * Flattens the entries of the shared schemas into one object, so the name given to an input has to
 * be the key its schema uses. If two spreads carried the same key, the later one would win. The
 * email only has to be a string, so 'abc' passes here.
 */
const schema = v.object({
  ...phoneNumberSchema.entries,
  ...defaultDobSchema.entries,
  ...nameSchema.entries,
  ...ssnSchema.entries,
  ...taxIdLastFourSchema.entries,
  ...accountNumberSchema.entries,
  ...routingNumberSchema.entries,
  email: v.string(),
});

export function GalleryIdentityInputs() {
  const { control, watch } = useForm({ resolver: valibotResolver(schema), mode: 'onBlur' });
  // Name is generic so that the literal survives in the type instead of widening to string. A
  // missing label leaves the key out altogether: field('taxIdLastFour') gives just control, name
  // and testID, so the spread hands that input no label prop.
  const field = <Name extends string>(name: Name, label?: string) =>
    ({ control, name, testID: name, ...(label && { label }) }) as const;
  // Calling watch() without a name subscribes to the whole form, so this component renders again
  // on a change in any field and the JSON keeps up.
  return (
    <>
      <PhoneNumberControllerTextInput {...field('phoneNumber', 'Phone number')} />
      <DateOfBirthControllerTextInput {...field('dateOfBirth', 'Date of birth')} />
      <EmailControllerTextInput {...field('email', 'Email')} loggerNamespace="Gallery" />
      <FirstNameControllerTextInput {...field('firstName', 'First name')} />
      <LastNameControllerTextInput {...field('lastName', 'Last name')} />
      <SsnOrItinControllerTextInput {...field('ssnOrItin', 'SSN or ITIN')} maskFirstFiveDigits />
      <TaxIdLastFourControllerTextInput {...field('taxIdLastFour')} />
      <AccountNumberControllerTextInput {...field('accountNumber')} />
      <RoutingNumberControllerTextInput {...field('routingNumber')} />
      <Text variant="body-xs-regular" testID="form">
        {JSON.stringify(watch())}
      </Text>
    </>
  );
}
