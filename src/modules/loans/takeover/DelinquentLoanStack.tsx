import { useEffect, useEffectEvent } from 'react';
import { closeButtonHeaderWithAction } from '@/core/header/closeButtonHeaders';
import { makeStack } from '@/core/navigation/makeStack';
import { templateTs1 } from '@/core/strings/templateTs1';
import { DelinquentLoanLearnMore } from './DelinquentLoanLearnMore';
import { DelinquentLoanTakeoverScreen } from './DelinquentLoanTakeoverScreen';
import type { DelinquentLoanScreens } from './routes';
import { useDelinquentLoanAlertSeen } from './useDelinquentLoanAlert';
import './strings';

const Stack = makeStack<DelinquentLoanScreens>(
  { DelinquentLoanTakeoverScreen, DelinquentLoanLearnMore },
  {
    screenOptions: {
      presentation: 'containedModal',
      headerTitle: templateTs1('loans'),
      header: closeButtonHeaderWithAction('go-back'),
    },
  },
);

export function DelinquentLoanStack() {
  // Stored while the customer reads it: home, which opens what isn't stored as told, is there at once
  // after Close, Back or a swipe.
  const markAsSeen = useEffectEvent(useDelinquentLoanAlertSeen());
  useEffect(() => void markAsSeen(), []);
  return <Stack />;
}
