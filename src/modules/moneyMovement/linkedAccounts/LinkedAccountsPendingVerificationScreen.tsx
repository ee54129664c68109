import { useNavigation } from '@react-navigation/native';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/** Says of an account that there is nothing to do but wait. */
export function LinkedAccountsPendingVerificationScreen() {
  const navigation = useNavigation();
  return (
    <Confirmation
      icon="AccountSupport"
      product="Cash"
      title={templateTs1('linkedAccountsPendingVerificationHeader')}
      subtitle={templateTs1('linkedAccountsPendingVerificationSubHeader')}
      footer={
        <Button
          color="productCash"
          onPress={() => navigation.goBack()}
          analytics={['LinkedAccountVerificationButton']}
          testID="linked-accounts-pending-verification-button"
        >
          {templateTs1('okay')}
        </Button>
      }
      testID="linked-accounts-pending-verification"
    />
  );
}
