/*
 * Renders the email and phone inputs that the forms for beneficiaries and trusted contacts share.
 */
import type { Control, FieldPath } from 'react-hook-form';
import { PhoneNumberControllerTextInput } from '@/core/forms/inputs/PhoneNumberControllerTextInput';
import { TextInputController } from '@/core/forms/inputs/TextInputController';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/**
 * A form has to use exactly these two field names, since the inputs register under them.
 */
type Contact = { email: string; phoneNumber: string };

/**
 * Generic, so that each form can pass its own control. TypeScript can't check a literal path
 * against an open type parameter, hence the casts on the names.
 */
interface Props<Form extends Contact> {
  control: Control<Form>;
  editable: boolean;
  testID: string;
}

/** How somebody other than the customer is reached, so that nothing of the customer's is filled in. */
export const ContactFields = <Form extends Contact>({ testID, ...field }: Props<Form>) => (
  <>
    <TextInputController
      {...field}
      name={'email' as FieldPath<Form>}
      label={templateTs1('investEmailPlaceholder')}
      keyboardType="email-address"
      autoCapitalize="none"
      autoComplete="off"
      product="Invest"
      testID={`${testID}-email`}
    />
    <PhoneNumberControllerTextInput
      {...field}
      name={'phoneNumber' as FieldPath<Form>}
      label={templateTs1('investPhonePlaceholder')}
      noTooltip
      autoComplete="off"
      product="Invest"
      testID={`${testID}-phone`}
    />
  </>
);
