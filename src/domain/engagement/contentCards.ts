import { logger, messagingClient } from '@/core/comms/messagingClient';
import { checkVersionInRange } from '@/core/device/appVersion';
import { FIVE_SEC_IN_MS } from '@/core/time/timeConstants';
import { getAppVersionNumber } from '@/platform/device/getAppVersionNumber';
import type { ContentCard } from '@/platform/messaging/MessagingClient';

/** The customer's cards, less those that are meant for other versions of the app. */
export async function getContentCards({ skipRefresh = false } = {}): Promise<ContentCard[]> {
  if (!skipRefresh) await requestContentCardsRefresh();
  const cards = await messagingClient.getCards();
  const currentVersion = getAppVersionNumber();
  return cards.filter(({ extras: { minVersion, maxVersion } }) =>
    checkVersionInRange({ currentVersion, minVersion, maxVersion }),
  );
}

let refresh: Promise<void> | undefined;

/** A screen's parts ask at the same moment; one refresh serves them all. */
export function requestContentCardsRefresh(): Promise<void> {
  refresh ??= waitForNextCards().finally(() => {
    refresh = undefined;
  });
  return refresh;
}

/** Not for ever: without the network none would come. */
function waitForNextCards(): Promise<void> {
  return new Promise((resolve) => {
    const finish = () => {
      stopListening();
      clearTimeout(timer);
      resolve();
    };
    const timer = setTimeout(finish, FIVE_SEC_IN_MS);
    const stopListening = messagingClient.onCardsUpdated(finish);
    logger.debug('Refreshing cards');
    messagingClient.refreshCards();
  });
}

export function logContentCardImpression(id: string) {
  logger.debug(`Logging Braze content card ID ${id} impression`);
  messagingClient.logCardEvent(id, 'impression');
}

export function logContentCardClicked(id: string) {
  logger.debug(`Logging Braze content card ID ${id} clicked`);
  messagingClient.logCardEvent(id, 'click');
}

export function logContentCardDismissed(id: string) {
  logger.debug(`Logging Braze content card ID ${id} closed`);
  messagingClient.logCardEvent(id, 'dismissal');
}

/** Lets campaigns react to what happened. */
export function logCustomEvent(name: string, properties?: Record<string, unknown>) {
  logger.debug(`Logging custom event: ${name} - properties:`, properties);
  messagingClient.logEvent(name, properties);
}
