import type { ErrorOption } from 'react-hook-form';
import { templateTs1 } from '@/core/strings/templateTs1';
import { TaxIdRefusedError } from '@/domain/onboarding/onboardingErrors';
import './strings';

type SetError = (name: 'ssnOrItin', error: ErrorOption) => void;

/**
 * Sends what a form holds, and says at its field when the tax id wasn't taken, where it can be corrected.
 * All other failures are told by whoever sends it.
 */
export const sendWithTaxId =
  <Answers>(send: (answers: Answers) => unknown, setError: SetError) =>
  async (answers: Answers): Promise<void> => {
    try {
      await send(answers);
    } catch (error) {
      if (!(error instanceof TaxIdRefusedError)) throw error;
      setError('ssnOrItin', { type: 'refused', message: templateTs1('ssnOrItinRefusedText') });
    }
  };
