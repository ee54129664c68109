import { Button } from 'vantu-ui/molecules/button/Button';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { QuestionPage } from '@/components/QuestionPage';
import { ConfirmAddressCell } from '@/core/forms/addressEntry/ConfirmAddressCell';
import { useGetProfileUserQuery } from '@/core/profile/profileQueries';
import { useAuthStepUp } from '@/core/signIn/useAuthStepUp';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useBankingUserQuery } from '@/domain/bankingUser/useBankingUserQuery';
import { useHomeAddress } from '@/domain/profile/useUserAddress';
import type { InvestNavigation } from '../routes';
import './strings';

const TEST_ID = 'invest-confirm-address-screen';

/** The one address that all products know; it is changed where the profile has it. */
export function InvestConfirmAddressScreen({ navigation }: { navigation: InvestNavigation }) {
  const { data: profile } = useGetProfileUserQuery();
  const { isLoading } = useBankingUserQuery();
  const address = useHomeAddress();
  const { showStepUpModal } = useAuthStepUp();
  const change = () => {
    if (profile?.pii_update_status === 'RESTRICTED') {
      return navigation.navigate('InvestProfileChangeDenied');
    }
    showStepUpModal({
      product: 'Invest',
      onComplete: () =>
        navigation
          .getParent()
          ?.navigate('Profile', { screen: 'EditAddress', params: { type: 'HOME' } }),
      onExit: () => {},
    });
  };
  return (
    <QuestionPage
      title={templateTs1('investAddressTitle')}
      subtitle={templateTs1('investAddressSubtitle')}
      footer={
        <Button
          color="productInvest"
          onPress={navigation.goBack}
          analytics={['InvestConfirmAddressButton']}
          testID={`${TEST_ID}-button`}
        >
          {templateTs1('investAddressDone')}
        </Button>
      }
      testID={TEST_ID}
    >
      <Card>
        <ConfirmAddressCell
          header={templateTs1('investAddressLabel')}
          address={address}
          pressableText={templateTs1('investAddressEdit')}
          onPress={change}
          skeleton={!profile || isLoading}
          product="Invest"
          testID={`${TEST_ID}-address`}
        />
      </Card>
    </QuestionPage>
  );
}
