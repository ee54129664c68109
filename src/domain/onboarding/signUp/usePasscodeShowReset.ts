import { useState } from 'react';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { useNumericFlag } from '@/core/flags/numericFlags';

/** Whether someone who keeps typing wrong passcodes is offered help with a new one. */
export function usePasscodeShowReset() {
  const [failedAttempts, setFailedAttempts] = useState(0);
  const isOn = useBooleanFlag('chat-passcode-screen') ?? false;
  const threshold = useNumericFlag('attempts-before-passcode-reset-prompt') ?? 0;
  return {
    showReset: isOn && failedAttempts >= threshold,
    incrementFailedAttempts: () => {
      setFailedAttempts(failedAttempts + 1);
      return failedAttempts + 1;
    },
  };
}
