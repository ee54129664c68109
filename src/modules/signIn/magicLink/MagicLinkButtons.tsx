import { useEffect, useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Spacer } from 'vantu-ui/atoms/Spacer';
import { Button } from 'vantu-ui/molecules/button/Button';
import type { AppDispatch } from '@/core/store/createStore';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ONE_MIN_IN_MS, ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { isWeb } from '@/platform/os/isWeb';
import { formatCountDown } from '../code/formatCountDown';
import { debounce } from './debounce';
import { openEmailInbox } from './openEmailInbox';
import './strings';

interface Props {
  /** Milliseconds since the epoch. */
  codeSentAt: number;
  onResendPress: () => void;
  dispatch: AppDispatch;
}

/** The ways to the link: the e-mail app, and a minute after the last one a new link. */
export function MagicLinkButtons({ codeSentAt, onResendPress, dispatch }: Props) {
  const [countDownRemaining, setCountDownRemaining] = useState(0);
  useEffect(
    () => debounce({ startedAt: codeSentAt, waitMs: ONE_MIN_IN_MS, setCountDownRemaining }),
    [codeSentAt],
  );
  const canResend = countDownRemaining < 0;
  return (
    <Box marginHorizontal="m">
      {isWeb() ? null : (
        <Button
          analytics={['MagicLinkOpenEmailButton']}
          onPress={() => void openEmailInbox({ dispatch })()}
          testID="magic-link-open-email"
        >
          {templateTs1('openEmailAppButton')}
        </Button>
      )}
      <Spacer vertical="s" />
      <Button
        variant="tertiary"
        disabled={!canResend}
        analytics={['MagicLinkResendLinkButton']}
        onPress={onResendPress}
        testID="magic-link-resend"
      >
        {canResend
          ? templateTs1('missingMagicLinkModalButtonResend')
          : templateTs1('missingMagicLinkModalButtonResendDisabled', {
              timer: formatCountDown(countDownRemaining / ONE_SEC_IN_MS),
            })}
      </Button>
    </Box>
  );
}
