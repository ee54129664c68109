import { TextInputTooltip } from 'vantu-ui/molecules/textInput/TextInputTooltip';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { AddressValidation } from '../addressVerification/useAddressValidation';
import { VerifyAddressModal } from '../addressVerification/VerifyAddressModal';
import type { ConfirmedAddress } from './useConfirmAddress';
import './strings';

interface FailureProps {
  failure: ConfirmedAddress['failure'];
  testID: string;
}

/** Stands below the fields of an address that wasn't taken. */
export const AddressCheckFailure = ({ failure, testID }: FailureProps) =>
  failure ? (
    <TextInputTooltip
      isError
      tooltip={templateTs1(
        failure === 'refused' ? 'addressFormRefusedText' : 'addressFormNotCheckedText',
      )}
      testID={`${testID}-check`}
    />
  ) : null;

interface DialogsProps extends Pick<ConfirmedAddress, 'confirmEntered' | 'offer'> {
  validation?: AddressValidation;
  /** Asks about an address that isn't the customer's own. */
  title?: string;
  /** Lets the customer keep what was entered where the post writes it otherwise. */
  allowOriginalAddress?: boolean;
  product?: ProductName;
  testID: string;
}

/** What the check of an address may ask of the customer. */
export function AddressCheckDialogs(props: DialogsProps) {
  const {
    validation,
    allowOriginalAddress,
    confirmEntered,
    offer,
    product,
    testID,
    title = templateTs1('confirmYourAddress'),
  } = props;
  const AddressValidationModal = validation?.[1].AddressValidationModal;
  const keepEntered = () => {
    offer.onDismiss();
    confirmEntered();
  };
  return (
    <>
      {AddressValidationModal ? (
        <AddressValidationModal product={product} onContinue={confirmEntered} />
      ) : null}
      <VerifyAddressModal
        {...offer}
        title={title}
        canSubmit
        onEdit={offer.onDismiss}
        onUseOriginal={allowOriginalAddress ? keepEntered : undefined}
        product={product}
        testID={`${testID}-suggestion`}
      />
    </>
  );
}
