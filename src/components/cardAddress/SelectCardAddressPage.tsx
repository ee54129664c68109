/*
 * Offers the addresses it is given as a group of radio cells and passes the chosen one to
 * onSelect. Tapping a cell only changes the state; nothing leaves the page until the button is
 * pressed. The choice is kept as a key, and the address is looked up by it at that moment.
 */
import { useState } from 'react';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { RightCheckmarkCell } from 'vantu-ui/molecules/cells/CheckmarkCell';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { QuestionPage } from '@/components/QuestionPage';
import type { FormAddress } from '@/core/forms/address/addressShapes';
import { formatAddressToString } from '@/core/forms/address/formatAddress';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { AddressChoice } from './EditCardAddressPage';
import './strings';

interface Props extends AddressChoice {
  product: ProductName;
  /**
   * Gets the address itself, not its key. It is undefined only if no option has the chosen key.
   */
  onSelect: (address?: FormAddress) => void;
}

/** Has the customer choose between the address as entered and as the post writes it. */
export function SelectCardAddressPage(props: Props) {
  const { billingAddress, verifiedUSPSAddress, product, onSelect } = props;
  // The order matters: the first option is the one chosen at the start. With a verified address
  // that is 'verified'; without one the filter leaves only 'original', which is then chosen.
  const options = [
    { key: 'verified', labelKey: 'verifiedAddress', address: verifiedUSPSAddress },
    { key: 'original', labelKey: 'originalAddress', address: billingAddress },
  ].filter(({ address }) => address);
  const [chosenKey, choose] = useState(options[0]?.key);
  // The country is blanked for the text of a cell alone; the address that is handed on keeps it.
  // The border separates cells, so of two options the one at index 0 has it and the last has none.
  return (
    <QuestionPage
      title={templateTs1('debitCardSelectAddressHeader')}
      footer={
        <Button
          color={getProductButtonColor(product)}
          onPress={() => onSelect(options.find(({ key }) => key === chosenKey)?.address)}
          analytics={['DebitCardSelectAddressContinueTap']}
          testID="select-address-continue-button"
        >
          {templateTs1('continue')}
        </Button>
      }
      testID="select-address"
    >
      <Card role="radiogroup" aria-label={templateTs1('debitCardSelectAddressHeader')}>
        {options.map((option, index) => (
          <RightCheckmarkCell
            key={option.key}
            leftColumnPrimaryLabel={templateTs1(option.labelKey)}
            leftColumnSecondaryLabel={
              option.address && formatAddressToString({ ...option.address, country: undefined })
            }
            multilineSecondaryLabel
            selected={option.key === chosenKey}
            onChange={() => choose(option.key)}
            product={product}
            borderBottom={index < options.length - 1}
            analytics={['DebitCardSelectAddressOption', { option: option.key }]}
            testID={`select-address-${option.key}`}
          />
        ))}
      </Card>
    </QuestionPage>
  );
}
