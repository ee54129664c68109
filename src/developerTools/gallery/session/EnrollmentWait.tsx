import { useState } from 'react';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { usePollForEnrollment } from '@/core/enrollments/usePollForEnrollment';
import { baseLogger } from '@/core/logger/baseLogger';
import { GallerySample } from '../GallerySample';

const logger = baseLogger.extend('Gallery');
const WAIT = 'Wait for the wallet';

export function EnrollmentWait() {
  const [outcome, setOutcome] = useState('Not asked for yet');
  const waitForWallet = usePollForEnrollment({ enrollment: 'vantu_wallet', logger });
  const wait = () => {
    setOutcome('Waiting');
    waitForWallet().then(
      () => setOutcome('The wallet is there'),
      ({ type }) => setOutcome(`No wallet: ${type}`),
    );
  };
  return (
    <GallerySample label="A new product">
      <Button onPress={wait}>{WAIT}</Button>
      <Text variant="body-m-regular" testID="enrollment-outcome">
        {outcome}
      </Text>
    </GallerySample>
  );
}
