import { getMessageFromError } from '@/core/errors/getMessageFromError';
import { addLeadingSlash, withoutQuery } from '@/core/links/linkPaths';
import { baseLogger } from '@/core/logger/baseLogger';

const logger = baseLogger.extend('LINKING');

/** An object of its own for each storing, so that a link can't be taken for an earlier one like it. */
type DeferredLink = { path: string };

let deferred: DeferredLink | undefined;
const listeners = new Set<() => void>();

export const getDeferredLink = () => deferred;

export function onDeferredLinkChange(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

function change(next: DeferredLink | undefined) {
  deferred = next;
  for (const listener of listeners) listener();
}

/** Keeps a link until what it needs is there. There is one at a time: the latest counts. */
export function storeDeferredLink(link: string) {
  const path = addLeadingSlash(link);
  logger.debug('Stored a deep link', { link: withoutQuery(path) });
  change({ path });
}

export function cleanDeferredLink() {
  logger.debug('Cleared the deep link');
  change(undefined);
}

/** Thrown by whoever opens a link when it leads nowhere yet. */
export const NO_STATE_MESSAGE = 'Failed to parse the path to a navigation state.';

/**
 * Tries the link that waits. It goes on waiting when opening it stored it again or failed, but not when
 * it leads nowhere: nobody would expect it to open hours later.
 */
export function openDeferredLink(openLink: (path: string) => void) {
  const opened = deferred;
  if (!opened) return;
  const link = withoutQuery(opened.path);
  logger.debug('Opening link', { link });
  try {
    openLink(opened.path);
    logger.debug('Deep link opened', { link });
    // Opening it may have stored the one that comes after it.
    if (deferred === opened) cleanDeferredLink();
  } catch (error) {
    const message = getMessageFromError(error);
    if (message !== NO_STATE_MESSAGE) {
      logger.error('Error while opening a deferred deep link.', { error: message });
    } else if (deferred === opened) cleanDeferredLink();
  }
}
