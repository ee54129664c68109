import type { ReactNode } from 'react';
import { DetailsCell } from 'vantu-ui/molecules/cells/DetailsCell';
import { SkeletonCellTemplate } from 'vantu-ui/molecules/cells/SkeletonCellTemplate';
import type { ProductName } from 'vantu-ui/theme/productNames';
import type { ApplicationAddress } from '@/core/profile/types';
import {
  type AnyAddress,
  convertToAddressFormSchema,
  type FormAddress,
} from '../address/addressShapes';
import { formatAddress } from '../address/formatAddress';

interface ConfirmAddressCellProps {
  header: string;
  address?: FormAddress;
  /** Shown where there is no `address`. */
  billingAddress?: ApplicationAddress;
  /** A link at the end of the row; a chevron takes its place. */
  pressableText?: string;
  chevron?: boolean;
  onPress?: () => void;
  children?: ReactNode;
  skeleton?: boolean;
  product?: ProductName;
  testID?: string;
}

/** An address for the customer to confirm before it is used. */
export function ConfirmAddressCell(props: ConfirmAddressCellProps) {
  const {
    header,
    address,
    billingAddress,
    pressableText,
    chevron = false,
    skeleton,
    onPress,
    children,
    product,
    testID,
  } = props;
  if (skeleton) {
    return (
      <SkeletonCellTemplate
        leftColumnLabels={['Primary', 'Secondary', 'Tertiary']}
        rightColumnLabels={['Primary']}
        testID={testID}
      />
    );
  }
  const shown = address ?? billingAddress;
  const linkLabel = chevron ? undefined : pressableText;
  return (
    <DetailsCell
      leftColumnPrimaryLabel={header}
      leftColumnSecondaryLabel={shown && formatAddress(trimmed(shown))}
      multilineSecondaryLabel
      chevron={chevron}
      linkLabel={linkLabel}
      pressableArea={linkLabel ? 'link' : 'full'}
      RightmostColumn={children}
      onPress={onPress}
      product={product}
      testID={testID}
    />
  );
}

function trimmed(address: AnyAddress): FormAddress {
  const { addressLine1, addressLine2, city, state, postalCode } =
    convertToAddressFormSchema(address);
  return {
    addressLine1: addressLine1.trim(),
    addressLine2: addressLine2.trim(),
    city: city.trim(),
    state: state.trim(),
    postalCode: postalCode.trim(),
  };
}
