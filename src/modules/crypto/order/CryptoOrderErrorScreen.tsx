/*
 * Tells the customer why an order can't go on, and offers one way out, back to the details of the
 * coin. The coin is read from the pending order of the order manager, while the two route flags
 * choose the wording.
 */
import type { RouteProp } from '@react-navigation/native';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getCurrencyName } from '@/domain/crypto/cryptoOrders';
import { useCryptoOrderManager } from '../CryptoOrderManager';
import type { CryptoNavigation, CryptoRoutes } from '../routes';
import './strings';

interface CryptoOrderErrorScreenProps {
  navigation: CryptoNavigation;
  route: RouteProp<CryptoRoutes, 'CryptoOrderError'>;
}

const TEST_ID = 'crypto-order-error';

/** There is no price for an order, so that it can't be reviewed. */
export function CryptoOrderErrorScreen({ navigation, route }: CryptoOrderErrorScreenProps) {
  const { symbol } = useCryptoOrderManager().pendingOrder;
  const { fromOnboarding, isTooMuch } = route.params;
  // Used only where isTooMuch is falsy. With both flags set, the title and the subtitle are those
  // for too large a sale, whether or not the customer came from onboarding.
  const text = fromOnboarding ? 'cryptoOrderErrorOnboardingText' : 'cryptoOrderErrorText';
  return (
    <Confirmation
      icon="GenericWarningCircle"
      product="Crypto"
      title={templateTs1(isTooMuch ? 'cryptoOrderNoHoldingHeader' : 'cryptoOrderErrorTitle')}
      subtitle={templateTs1(isTooMuch ? 'cryptoOrderErrorTooMuchText' : text)}
      footer={
        <Button
          color="productCrypto"
          onPress={() => navigation.popTo('CryptoDetails', { symbol })}
          analytics={['CryptoOrderErrorBack']}
          testID={`${TEST_ID}-back`}
        >
          {templateTs1('cryptoOrderErrorButton', { name: getCurrencyName(symbol) })}
        </Button>
      }
      testID={TEST_ID}
    />
  );
}
