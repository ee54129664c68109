/*
 * Gathers the log messages of a contact sync in one object, so that the sync code passes only
 * figures or an error. Two small factories fix the message first and take the details when the
 * event happens.
 */
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';

const logger = new EnhancedLogger({
  namespace: 'VantuToVantuSyncContactsLogger',
  teamTag: 'MONEY',
});

/**
 * `lastSync` is undefined before a first sync. After reading, the caller passes the date of the
 * previous sync; after sending, the new one.
 */
const withFigures = (message: string) => (count: number, lastSync?: string) =>
  logger.info(message, { meta: { contact_numbers_count: count, last_sync: lastSync } });
const withError = (message: string) => (error: unknown) => logger.error(message, { error });

/** Tells how many numbers there are, never whose. */
export const contactsSyncLogger = {
  onReadContactsSuccess: withFigures(
    'Successfully obtained device permissions, read and stored device contacts',
  ),
  onSyncContactsSuccess: withFigures('Contact syncing command completed, updated last sync date'),
  onDevicePermissionError: withError('Failed to obtain device permissions to read contacts'),
  onReadContactsError: withError('Error reading contacts from device'),
  onSyncContactsError: withError('Error syncing contacts'),
  // Logged as information without an error object, since a blocked permission throws nothing to
  // report.
  onReadContactsFail: () =>
    logger.info('Failed to read device contacts due to blocked app permission'),
};
