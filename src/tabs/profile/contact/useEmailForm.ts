/*
 * Sets up the one-field email form, validated against a schema built from the known domain names.
 * An address that arrives later fills the field through values, while keepDirtyValues protects
 * what was typed.
 */
import { valibotResolver } from '@hookform/resolvers/valibot';
import { useMemo } from 'react';
import { useForm } from 'react-hook-form';
import { emailSchema } from '@/core/forms/email/emailSchema';
import { useEmailDomainNames } from '@/core/forms/email/useEmailDomainNames';

interface Options {
  /** May come later, but doesn't replace what was typed. */
  email?: string;
  /** Stands under the field from the start. */
  errorMessage?: string;
}

export function useEmailForm({ email = '', errorMessage }: Options) {
  const { topLevelDomains, ...known } = useEmailDomainNames();
  // Memoized so the errors object changes only with the message, not on each render.
  const errors = useMemo(
    () => (errorMessage ? { email: { type: 'manual', message: errorMessage } } : undefined),
    [errorMessage],
  );
  return useForm({
    resolver: valibotResolver(emailSchema({ allowedTLDs: topLevelDomains, ...known })),
    defaultValues: { email: '' },
    values: { email },
    resetOptions: { keepDirtyValues: true, keepErrors: true },
    errors,
  });
}
