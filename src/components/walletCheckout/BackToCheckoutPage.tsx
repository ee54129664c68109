/*
 * Confirms that the card was added and offers a button that goes back to the partner through
 * useLeavePartner. The page doesn't leave by itself: the only call to leavePartner here is in the
 * button's press.
 */
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { Button } from 'vantu-ui/molecules/button/Button';
import { useBackPress } from 'vantu-ui/overlay/useBackPress';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useLeavePartner } from '@/domain/onboarding/useLeavePartner';
import './strings';

/** Stands until the partner's page, which knows the card by now, takes the app away. */
export function BackToCheckoutPage() {
  const navigation = useNavigation();
  const leavePartner = useLeavePartner();
  useBackPress(true);
  // A layout effect runs before the screen is painted, so the navigator's header doesn't flash up
  // first.
  useLayoutEffect(() => navigation.setOptions({ headerShown: false }), [navigation]);
  // The press handler is wrapped so that leavePartner is called without the press event as an
  // argument.
  return (
    <Confirmation
      icon="GenericCheckCircle"
      product="Wallet"
      title={templateTs1('checkoutDoneTitle')}
      subtitle={templateTs1('checkoutDoneText')}
      footer={
        <Button
          color={getProductButtonColor('Wallet')}
          onPress={() => leavePartner()}
          analytics={['WalletEcomDoneButton']}
          testID="wallet-ecom-done-button"
        >
          {templateTs1('done')}
        </Button>
      }
      testID="wallet-ecom-done"
    />
  );
}
