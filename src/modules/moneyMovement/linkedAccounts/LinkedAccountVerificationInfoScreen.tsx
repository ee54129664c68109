import { type RouteProp, StackActions, useNavigation } from '@react-navigation/native';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { MoveMoneyRoutes } from '../routes';
import './strings';

interface LinkedAccountVerificationInfoScreenProps {
  route: RouteProp<MoveMoneyRoutes, 'LinkedAccountVerificationInfo'>;
}

/** Why an account at another bank can't be used yet, and what the customer can do about it. */
export function LinkedAccountVerificationInfoScreen(
  props: LinkedAccountVerificationInfoScreenProps,
) {
  const navigation = useNavigation();
  const { canVerify } = props.route.params;
  const leave = () =>
    canVerify ? navigation.dispatch(StackActions.replace('LinkedAccounts')) : navigation.goBack();
  return (
    <Confirmation
      icon="AccountSupport"
      product="Cash"
      title={templateTs1('linkedAccountVerificationInfoHeader')}
      subtitle={templateTs1('linkedAccountVerificationInfoSubheader')}
      footer={
        <Button
          color="productCash"
          onPress={leave}
          analytics={['LinkedAccountVerificationInfoButton']}
          testID="linked-account-verification-info-button"
        >
          {templateTs1(
            canVerify
              ? 'linkedAccountVerificationInfoContinue'
              : 'linkedAccountVerificationInfoDone',
          )}
        </Button>
      }
      testID="linked-account-verification-info"
    />
  );
}
