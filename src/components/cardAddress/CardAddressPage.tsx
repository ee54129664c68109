/*
 * Shows the billing address that will go with a card and hands it on when the customer confirms.
 * The address comes from the props if there is one, else from the profile. Pressing the address
 * passes it to onEdit, and the caller can give the changed one back through the props; nothing is
 * kept in state here.
 */
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { QuestionPage } from '@/components/QuestionPage';
import {
  convertFormAddressToApplicationAddress,
  type FormAddress,
} from '@/core/forms/address/addressShapes';
import { isEmptyAddress } from '@/core/forms/address/getPreferredMailingAddress';
import { ConfirmAddressCell } from '@/core/forms/addressEntry/ConfirmAddressCell';
import type { ApplicationAddress } from '@/core/profile/types';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useHomeAddress, useMailingAddress } from '@/domain/profile/useUserAddress';
import './strings';

interface Props {
  /** In place of the one that is known of the customer. */
  address?: FormAddress;
  product: ProductName;
  isAdding: boolean;
  onAdd: (address: ApplicationAddress) => void;
  /**
   * Gets the address on show, or nothing if none is known, so that the form can start from it.
   */
  onEdit: (address?: FormAddress) => void;
  analytics: AnalyticsPair;
  testID: string;
}

/** Adds the card from the page before, with the address that its bank knows. */
export function CardAddressPage(props: Props) {
  const { product, isAdding, onAdd, onEdit, analytics, testID } = props;
  // The mailing address goes before the home address, and an empty one is passed over. Both hooks
  // run in every render, whichever address is taken.
  const known = [
    useMailingAddress({ threeDigitCountryCode: true }),
    useHomeAddress({ threeDigitCountryCode: true }),
  ].find((each) => !isEmptyAddress(each));
  const address = props.address ?? known;
  // Without an address the button is disabled. The country is written after the spread, so it is
  // USA whatever the conversion gave. While the card is being added, the address can't be pressed,
  // so it doesn't change under the request.
  return (
    <QuestionPage
      title={templateTs1('debitCardAddressHeader')}
      subtitle={templateTs1('debitCardAddressSubheader')}
      footer={
        <Button
          color={getProductButtonColor(product)}
          disabled={!address}
          loading={isAdding}
          onPress={() =>
            address &&
            onAdd({ ...convertFormAddressToApplicationAddress(address), country_code: 'USA' })
          }
          analytics={analytics}
          testID={`${testID}-continue-button`}
        >
          {templateTs1('addDebitCardButton')}
        </Button>
      }
      testID={testID}
    >
      <Card>
        <ConfirmAddressCell
          header={templateTs1('debitCardAddressLabel')}
          address={address}
          chevron
          onPress={isAdding ? undefined : () => onEdit(address)}
          testID={`${testID}-address`}
        />
      </Card>
    </QuestionPage>
  );
}
