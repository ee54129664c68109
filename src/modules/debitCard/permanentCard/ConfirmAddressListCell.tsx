import { Text } from 'vantu-ui/atoms/Text';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import type { FormAddress } from '@/core/forms/address/addressShapes';
import { toAddressText } from '@/core/forms/address/formatAddress';

interface Props {
  header: string;
  /** Stands in for an address that isn't there. */
  subheader?: string;
  address?: FormAddress;
  testID: string;
}

/** An address as it will stand on the envelope. */
export const ConfirmAddressListCell = ({ header, subheader, address, testID }: Props) => (
  <SmallCell
    chevron={false}
    LeftColumnPrimary={
      <Text variant="title-xs-regular" color="contentSecondary" testID={`${testID}-left-col-1`}>
        {header}
      </Text>
    }
    LeftColumnSecondary={
      <Text
        variant="title-s-regular"
        color="contentPrimary"
        numberOfLines={4}
        testID={`${testID}-left-col-2`}
      >
        {address ? toAddressText({ ...address, country: address.country ?? 'USA' }) : subheader}
      </Text>
    }
    testID={testID}
  />
);
