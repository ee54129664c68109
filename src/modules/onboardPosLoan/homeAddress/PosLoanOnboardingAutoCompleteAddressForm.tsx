import { type ComponentProps, useEffect } from 'react';
import { TextInputTooltip } from 'vantu-ui/molecules/textInput/TextInputTooltip';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import {
  type AddressFormSchema,
  convertToAddressFormSchema,
  type FormAddress,
} from '@/core/forms/address/addressShapes';
import { AddressFields } from '@/core/forms/addressEntry/AddressFields';
import {
  type AddressFormProps,
  AddressSearchInput,
  AddressSubmitButton,
} from '@/core/forms/addressEntry/AddressFormBase';
import { useAddressForm } from '@/core/forms/addressEntry/useAddressForm';
import { templateTs1 } from '@/core/strings/templateTs1';
import { posLoanOnboardingLogger } from '@/domain/posLoan/posLoanOnboardingLogger';
import '../strings';

interface Props extends AddressFormProps {
  /** The service refused the address: the form starts empty again and says so. */
  isAddressVerifyError: boolean;
  setIsAddressVerifyError: (isError: boolean) => void;
  /** The host gives the picked address back as the one to start from. */
  onAddressSelectFromSearch: (address: FormAddress) => void;
  onDone: (address: AddressFormSchema) => unknown;
}

export function PosLoanOnboardingAutoCompleteAddressForm(props: Props) {
  const {
    isAddressVerifyError,
    setIsAddressVerifyError,
    onAddressSelectFromSearch,
    onDone,
    testID = 'pos-loan-home-address-edit',
    ...fields
  } = props;
  const form = useAddressForm({ ...fields, startsWithFirstState: false });
  const { reset } = form;

  useEffect(() => {
    if (isAddressVerifyError) reset(convertToAddressFormSchema({}));
  }, [isAddressVerifyError, reset]);

  const pick = (address: FormAddress) => {
    setIsAddressVerifyError(false);
    form.replace(address);
    onAddressSelectFromSearch(address);
  };

  return (
    <ScrollLayout
      backgroundColor="translucent"
      keyboardShouldPersistTaps="handled"
      footer={
        <AddressSubmitButton
          {...fields}
          buttonColor="productLoans"
          form={form}
          onSubmit={onDone}
          testID={testID}
        />
      }
      testID={`${testID}-layout`}
    >
      <AddressFields
        {...fields}
        form={form}
        line1={
          <PosLoanOnboardingAddressSearchForm
            form={form}
            onContinue={pick}
            isLoading={fields.isLoading}
            autoFocus
            product={fields.product}
            testID={`${testID}-line1`}
          />
        }
        testID={testID}
      />
      {isAddressVerifyError ? (
        <TextInputTooltip
          isError
          tooltip={templateTs1('posLoanOnboardingAddressVerifyError')}
          testID={`${testID}-verify-error`}
        />
      ) : null}
    </ScrollLayout>
  );
}

type PosLoanOnboardingAddressSearchFormProps = Omit<
  ComponentProps<typeof AddressSearchInput>,
  'allowsEnterAddressManually' | 'logger'
>;

/** The first line of a home address. The other fields stand below it, so no link leads to them. */
const PosLoanOnboardingAddressSearchForm = (props: PosLoanOnboardingAddressSearchFormProps) => (
  <AddressSearchInput
    {...props}
    allowsEnterAddressManually={false}
    logger={posLoanOnboardingLogger}
  />
);
