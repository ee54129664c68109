import { baseLogger } from '@/core/logger/baseLogger';

const logger = baseLogger.extend('Onboarding');

/** Both names, or the one there is. */
export function formatFullName({ firstName, lastName }: { firstName?: string; lastName?: string }) {
  const name = [firstName, lastName].filter(Boolean).join(' ');
  if (!name) logger.error('Missing firstName and lastName for Review screen');
  return name;
}
