import type { CardEvent, ContentCard, MessagingClient } from './MessagingClient';

/** What the stand-in hears of, for whoever looks at its requests. */
export type MessagingEvent =
  | { card: string; event: CardEvent }
  | { name: string; properties?: Record<string, unknown> }
  | { attribute: string; value: string };

/** Plays the messaging service with what the stand-in back end holds for each customer. */
export function createStandInMessagingClient(baseUrl: string): MessagingClient {
  const listeners = new Set<() => void>();
  const dismissed = new Set<string>();
  let userId = '';
  let cards: ContentCard[] = [];

  async function ask(path: string, method = 'GET', body?: MessagingEvent) {
    const reply = await fetch(`${baseUrl}/users/${encodeURIComponent(userId)}${path}`, {
      method,
      ...(body && {
        body: JSON.stringify(body),
        headers: { 'content-type': 'application/json' },
      }),
    });
    if (!reply.ok) throw new Error(`The messaging service answered ${reply.status}`);
    return reply;
  }

  // Like the service itself, it loses an event rather than trouble the app.
  const report = (event: MessagingEvent) => void ask('/events', 'POST', event).catch(() => {});

  async function loadCards() {
    const asked = userId;
    const loaded: ContentCard[] = await (await ask('/cards')).json();
    if (asked !== userId) return;
    cards = loaded;
    for (const listener of listeners) listener();
  }

  const refreshCards = () => {
    if (userId) loadCards().catch(() => {});
  };

  return {
    /** Loads the cards, for which somebody may be waiting already. */
    changeUser(next) {
      if (next === userId) return;
      userId = next;
      cards = [];
      dismissed.clear();
      refreshCards();
    },
    setAttribute: (attribute, value) => report({ attribute, value }),
    subscribeToPush: async () => {},

    showInAppMessages(listener) {
      let isListening = true;
      const show = async () => {
        const messages: string[] = await (await ask('/messages')).json();
        for (const message of isListening ? messages : []) {
          listener();
          // A plain box plays the service's own display.
          alert(message);
        }
      };
      show().catch(() => {});
      return () => {
        isListening = false;
      };
    },

    refreshCards,
    onCardsUpdated(listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    getCards: async () => cards.filter(({ id }) => !dismissed.has(id)),
    logCardEvent(card, event) {
      if (!cards.some(({ id }) => id === card)) return;
      if (event === 'dismissal') dismissed.add(card);
      report({ card, event });
    },

    joinGroup: async (groupId) => void (await ask(`/groups/${encodeURIComponent(groupId)}`, 'PUT')),
    leaveGroup: async (groupId) =>
      void (await ask(`/groups/${encodeURIComponent(groupId)}`, 'DELETE')),
    logEvent: (name, properties) => report({ name, properties }),
  };
}
