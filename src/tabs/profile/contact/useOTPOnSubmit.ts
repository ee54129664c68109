/*
 * Picks the handler for a submitted code: recovery's for 'recoveryEdit', the profile's otherwise.
 * Both hooks are called on every render, because choosing before the call could change React's
 * hook order.
 */
import type { CodeContext } from '@/domain/profile/contactTypes';
import type { ContactChangeOptions } from './useContactChange';
import { useProfileEditOTPOnSubmit } from './useProfileEditOTPOnSubmit';
import { useRecoveryEditOTPOnSubmit } from './useRecoveryEditOTPOnSubmit';

/** What a code does depends on where the change was begun. */
export function useOTPOnSubmit(options: ContactChangeOptions & { context: CodeContext }) {
  const { context, ...change } = options;
  const profileEdit = useProfileEditOTPOnSubmit(change);
  const recoveryEdit = useRecoveryEditOTPOnSubmit(change);
  return context === 'recoveryEdit' ? recoveryEdit : profileEdit;
}
