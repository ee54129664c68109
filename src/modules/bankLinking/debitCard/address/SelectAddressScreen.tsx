import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { RightCheckmarkCell } from 'vantu-ui/molecules/cells/CheckmarkCell';
import { QuestionPage } from '@/components/QuestionPage';
import { formatAddressToString } from '@/core/forms/address/formatAddress';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { DebitCardRoutes } from '../routes';
import '@/core/forms/addressVerification/strings';
import '../strings';

type Props = NativeStackScreenProps<DebitCardRoutes, 'SelectAddress'>;

/** Has the customer choose between the address as entered and as the post writes it. */
export function SelectAddressScreen({ navigation, route }: Props) {
  const { billingAddress, verifiedUSPSAddress } = route.params;
  const options = [
    { key: 'verified', labelKey: 'verifiedAddress', address: verifiedUSPSAddress },
    { key: 'original', labelKey: 'originalAddress', address: billingAddress },
  ].filter(({ address }) => address);
  const [chosenKey, choose] = useState(options[0]?.key);
  const address = options.find(({ key }) => key === chosenKey)?.address;
  return (
    <QuestionPage
      title={templateTs1('debitCardSelectAddressHeader')}
      footer={
        <Button
          color="productCash"
          // What the card is added for is kept with that screen.
          onPress={() =>
            navigation.popTo('DebitCardAddressConfirmationScreen', { address }, { merge: true })
          }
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
            product="Cash"
            borderBottom={index < options.length - 1}
            analytics={['DebitCardSelectAddressOption', { option: option.key }]}
            testID={`select-address-${option.key}`}
          />
        ))}
      </Card>
    </QuestionPage>
  );
}
