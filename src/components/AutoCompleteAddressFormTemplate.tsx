import { useEffect, useEffectEvent, useState } from 'react';
import { useWatch } from 'react-hook-form';
import {
  type AddressFormSchema,
  type AnyAddress,
  convertToAddressFormSchema,
  type FormAddress,
} from '@/core/forms/address/addressShapes';
import {
  AddressCheckDialogs,
  AddressCheckFailure,
} from '@/core/forms/addressEntry/AddressConfirmation';
import { AddressFormBase, AddressSubmitButton } from '@/core/forms/addressEntry/AddressFormBase';
import { useAddressForm } from '@/core/forms/addressEntry/useAddressForm';
import { useConfirmAddress } from '@/core/forms/addressEntry/useConfirmAddress';
import { useDefaultMailingAddressValidation } from '@/core/forms/addressVerification/useAddressValidation';
import { useProfileCommandVerifyAddressMutation } from '@/core/profile/profileMutations';
import { templateTs1 } from '@/core/strings/templateTs1';
import { QuestionPage } from './QuestionPage';

interface Props {
  header: string;
  /** Asks whether the address is right; without it, for the customer's own. */
  question?: string;
  /** What the form starts from; later changes don't touch what is typed. */
  initialFormState?: AnyAddress;
  autoFocus?: boolean;
  /** Told of everything that is entered, whether it is an address already or not. */
  onAddressChange?: (address: AddressFormSchema) => void;
  /** Given the address once it is checked and the customer has agreed to how the post writes it. */
  onContinue: (address: FormAddress) => void;
  testID: string;
}

/** Asks where something is to be mailed: what goes to a wrong mailbox is lost. */
export function AutoCompleteAddressFormTemplate(props: Props) {
  const { header, onContinue, onAddressChange, testID } = props;
  const [initialFormState] = useState(props.initialFormState);
  const form = useAddressForm({
    initialFormState,
    allowPOBoxes: true,
    startsWithFirstState: false,
  });
  const [verify] = useProfileCommandVerifyAddressMutation();
  const validation = useDefaultMailingAddressValidation({
    request: (body) => verify({ ...body, address_type: 'MAILING' }).unwrap(),
  });
  const { submit, failure, offer, confirmEntered } = useConfirmAddress({
    validation,
    onConfirm: onContinue,
  });

  const entered = useWatch({ control: form.control });
  const report = useEffectEvent((address: AnyAddress) =>
    onAddressChange?.(convertToAddressFormSchema(address)),
  );
  useEffect(() => {
    report(entered);
  }, [entered]);

  return (
    <>
      <QuestionPage
        title={header}
        footer={
          <AddressSubmitButton
            form={form}
            allowInitialValue
            buttonText={templateTs1('continue')}
            buttonColor="productCash"
            onSubmit={submit}
            testID={testID}
          />
        }
        testID={testID}
      >
        <AddressFormBase form={form} product="Cash" autoFocus={props.autoFocus} testID={testID} />
        <AddressCheckFailure failure={failure} testID={testID} />
      </QuestionPage>
      <AddressCheckDialogs
        title={props.question}
        validation={validation}
        allowOriginalAddress
        confirmEntered={confirmEntered}
        offer={offer}
        product="Cash"
        testID={testID}
      />
    </>
  );
}
