import { type RouteProp, useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { WebPageLayout } from '@/components/WebPageLayout';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import {
  type CardCheckResult,
  endCardCheck,
  readCardCheckMessage,
} from '@/domain/transfers/progress/useCardCheck';
import type { MoveMoneyRoutes } from '../routes';

const logger = new EnhancedLogger({ namespace: 'Checkout3ds', teamTag: 'MONEY' });

interface Checkout3dsScreenProps {
  route: RouteProp<MoveMoneyRoutes, 'Checkout3ds'>;
}

/** The page on which the card's bank asks whether the payment is the customer's. */
export function Checkout3dsScreen({ route }: Checkout3dsScreenProps) {
  const { url } = route.params;
  const navigation = useNavigation();
  const result = useRef<CardCheckResult>('closed');

  useEffect(
    () => () => {
      logger.info('The check by the card’s bank is over', { result: result.current });
      endCardCheck(url, result.current);
    },
    [url],
  );

  const receive = (text: string) => {
    const ending = readCardCheckMessage(text);
    if (!ending || !navigation.isFocused()) return;
    result.current = ending;
    // Before the page that asked has the focus again, from which it takes this one for closed.
    endCardCheck(url, ending);
    navigation.goBack();
  };
  return (
    <WebPageLayout
      url={url}
      hasStorage
      onMessage={receive}
      testID="checkout-3ds"
      pageTestID="checkout-3ds-page"
    />
  );
}
