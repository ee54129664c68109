import { useEffect, useEffectEvent } from 'react';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import { templateTs1 } from '@/core/strings/templateTs1';
import { outcomeOfStatus } from '@/domain/vantuToVantu/paymentOutcome';
import { useGetVantuToVantuStatusQuery } from '@/domain/vantuToVantu/vantuToVantuApi';
import type { StepUp } from './useStepUp';
import './strings';

const POLLING_INTERVAL_MS = 3000;

/** Nothing is typed here: the customer answers a text message, and the payment goes on by itself. */
export function TextMessageHold({ text, ...stepUp }: StepUp & { text: string }) {
  const { userId, vantuToVantuId } = stepUp.held;
  const { data } = useGetVantuToVantuStatusQuery(
    { userId, vantuToVantuId },
    { pollingInterval: POLLING_INTERVAL_MS },
  );
  const status = data?.status;
  const release = useEffectEvent(stepUp.onReleased);
  useEffect(() => {
    if (status && outcomeOfStatus(status) !== 'held') release(status);
  }, [status]);

  return (
    <Confirmation
      icon="GenericHourglass"
      product="Cash"
      title={templateTs1('sendStepUpTextMessageHeader')}
      subtitle={text}
      testID="text-message-hold"
      footer={
        <>
          <Button
            color="productCash"
            onPress={stepUp.onLeaveHeld}
            analytics={['VantuToVantuStepUpLaterButton']}
          >
            {templateTs1('sendStepUpLaterButton')}
          </Button>
          <Button
            variant="tertiary"
            color="productCash"
            onPress={stepUp.onCancel}
            analytics={['VantuToVantuStepUpCancelButton']}
          >
            {templateTs1('sendStepUpCancelButton')}
          </Button>
        </>
      }
    />
  );
}
