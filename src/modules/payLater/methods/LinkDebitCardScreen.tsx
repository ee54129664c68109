import { type RouteProp, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import { QuestionPage } from '@/components/QuestionPage';
import { CardFields } from '@/core/cardData/CardFields';
import { useCardFields } from '@/core/cardData/useCardFields';
import { convertToAddress } from '@/core/forms/address/addressShapes';
import { isEmptyAddress } from '@/core/forms/address/getPreferredMailingAddress';
import { ConfirmAddressCell } from '@/core/forms/addressEntry/ConfirmAddressCell';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useAddMethodPage } from '@/domain/payLater/useAddMethodPage';
import { useHomeAddress } from '@/domain/profile/useUserAddress';
import type { PayLaterRoutes } from '../routes';
import { useLinkDebitCard } from './useLinkDebitCard';
import './strings';

const TEST_ID = 'pay-later-link-debit-card-form';

interface LinkDebitCardScreenProps {
  route: RouteProp<PayLaterRoutes, 'LinkDebitCard'>;
}

/** Adds a debit card that a loan can be paid with. */
export function LinkDebitCardScreen({ route: { params } }: LinkDebitCardScreenProps) {
  const navigation = useNavigation<NativeStackNavigationProp<PayLaterRoutes>>();
  const { fields, isComplete } = useCardFields();
  const { finish } = useAddMethodPage(params);
  const { link, isLinking } = useLinkDebitCard(params.loanId, (id) =>
    finish({ financial_device_id: id }),
  );
  const home = useHomeAddress({ threeDigitCountryCode: true });
  const address =
    params.billingAddress ?? (isEmptyAddress(home) ? undefined : convertToAddress(home));
  return (
    <QuestionPage
      title={templateTs1('posLoanOnboardingAddDebitCardTitle')}
      subtitle={templateTs1('loanCardText')}
      footer={
        <Button
          color={getProductButtonColor('Loans')}
          disabled={!isComplete}
          loading={isLinking}
          onPress={() => link(address)}
          analytics={['PayLaterLinkDebitCardButton']}
          testID={`${TEST_ID}-button`}
        >
          {templateTs1('loanCardButton')}
        </Button>
      }
      testID={TEST_ID}
    >
      <CardFields service="HALDEN" {...fields} />
      <Card marginTop="m">
        <ConfirmAddressCell
          header={templateTs1('loanCardBillingAddress')}
          billingAddress={address}
          chevron
          onPress={
            isLinking
              ? undefined
              : () => navigation.navigate('LinkDebitCardBillingAddress', { address })
          }
          product="Loans"
          testID={`${TEST_ID}-address`}
        />
      </Card>
    </QuestionPage>
  );
}
