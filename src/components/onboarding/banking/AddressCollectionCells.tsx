import { type Ref, useState } from 'react';
import type { HostInstance } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { SwitchCell } from 'vantu-ui/molecules/cells/SwitchCell';
import type { ProductName } from 'vantu-ui/theme/productNames';
import type { FormAddress } from '@/core/forms/address/addressShapes';
import { AddressCollectionCell } from '@/core/forms/addressEntry/AddressCollectionCell';
import type { AddressValidation } from '@/core/forms/addressVerification/useAddressValidation';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

interface Props {
  initialHomeAddressValue?: FormAddress;
  initialMailingAddressValue?: FormAddress;
  /** The card goes elsewhere from the start. */
  initiallySentElsewhere?: boolean;
  onConfirmHomeAddress: (address: FormAddress) => void;
  onMailingAddressToggle: (isOn: boolean) => void;
  onConfirmMailingAddress: (address: FormAddress) => void;
  /** A flow that checks no addresses gives none. */
  homeAddressValidation?: AddressValidation;
  mailingAddressValidation?: AddressValidation;
  /** Let a form lead to the one that is missing. */
  homeAddressRef?: Ref<HostInstance>;
  mailingAddressRef?: Ref<HostInstance>;
  disabled?: boolean;
  product: ProductName;
  testID: string;
}

/** Where the applicant lives and, if they say so, where else the card is to go. */
export function AddressCollectionCells(props: Props) {
  const { disabled, product, testID } = props;
  const [isSentElsewhere, setIsSentElsewhere] = useState(props.initiallySentElsewhere ?? false);
  const toggle = (isOn: boolean) => {
    setIsSentElsewhere(isOn);
    props.onMailingAddressToggle(isOn);
  };
  return (
    <Box gap="s">
      <AddressCollectionCell
        ref={props.homeAddressRef}
        label={templateTs1('addressCollectionHomeLabel')}
        initialAddressValue={props.initialHomeAddressValue}
        validation={props.homeAddressValidation}
        onConfirm={props.onConfirmHomeAddress}
        disabled={disabled}
        product={product}
        testID={`${testID}-home`}
      />
      <SwitchCell
        leftColumnPrimaryLabel={templateTs1('addressCollectionMailingToggle')}
        value={isSentElsewhere}
        onValueChange={toggle}
        disabled={disabled}
        analytics={['MailingAddressToggle']}
        product={product}
        testID={`${testID}-toggle`}
      />
      {isSentElsewhere ? (
        <AddressCollectionCell
          ref={props.mailingAddressRef}
          label={templateTs1('addressCollectionMailingLabel')}
          initialAddressValue={props.initialMailingAddressValue}
          allowPOBoxes
          validation={props.mailingAddressValidation}
          onConfirm={props.onConfirmMailingAddress}
          disabled={disabled}
          product={product}
          testID={`${testID}-mailing`}
        />
      ) : null}
    </Box>
  );
}
