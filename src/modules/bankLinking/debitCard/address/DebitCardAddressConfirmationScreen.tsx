import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import { QuestionPage } from '@/components/QuestionPage';
import { convertFormAddressToApplicationAddress } from '@/core/forms/address/addressShapes';
import { isEmptyAddress } from '@/core/forms/address/getPreferredMailingAddress';
import { useHomeAddress, useMailingAddress } from '@/core/forms/address/useUserAddress';
import { ConfirmAddressCell } from '@/core/forms/addressEntry/ConfirmAddressCell';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { DebitCardRoutes } from '../routes';
import { OTPStepUpModal } from '../stepUp/OTPStepUpModal';
import { useAddDebitCard } from '../useAddDebitCard';
import '../strings';

type Props = NativeStackScreenProps<DebitCardRoutes, 'DebitCardAddressConfirmationScreen'>;

const testID = 'debit-card-address-confirmation';

/** Sends the card from the screen before, with the address that its bank knows. */
export function DebitCardAddressConfirmationScreen({ navigation, route }: Props) {
  const { address: entered, ...flow } = route.params;
  const { product = 'Cash' } = flow;
  const known = [
    useMailingAddress({ threeDigitCountryCode: true }),
    useHomeAddress({ threeDigitCountryCode: true }),
  ].find((each) => !isEmptyAddress(each));
  const address = entered ?? known;
  const { add, isAdding, stepUp } = useAddDebitCard(flow, { sendsCardOfScreenBefore: true });
  const send = () =>
    address && add({ ...convertFormAddressToApplicationAddress(address), country_code: 'USA' });
  return (
    <>
      <QuestionPage
        title={templateTs1('debitCardAddressHeader')}
        subtitle={templateTs1('debitCardAddressSubheader')}
        footer={
          <Button
            color={getProductButtonColor(product)}
            disabled={!address}
            loading={isAdding}
            onPress={send}
            analytics={['DebitCardAddressConfirmationContinueTap']}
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
            onPress={
              isAdding
                ? undefined
                : () => navigation.navigate('EditDebitCardMailingAddress', { address })
            }
            testID={`${testID}-address`}
          />
        </Card>
      </QuestionPage>
      {stepUp ? <OTPStepUpModal {...stepUp} /> : null}
    </>
  );
}
