/** What a campaign keeps for the customer; the app decides what it means and where it shows. */
export type ContentCard = {
  id: string;
  title?: string;
  cardDescription?: string;
  image?: string;
  url?: string | null;
  /** What stands on the card's button. */
  domain?: string;
  /** What browsers get in place of `cardDescription`, `domain` and `image`. */
  description?: string;
  linkText?: string;
  imageUrl?: string;
  dismissible: boolean;
  /** Whatever else the campaign has written on the card. */
  extras: Record<string, string | undefined>;
};

export type CardEvent = 'impression' | 'click' | 'dismissal';

/** The service through which campaigns reach customers: cards, messages over the app, push groups. */
export interface MessagingClient {
  /** All that follows concerns this customer. */
  changeUser(userId: string): void;
  setAttribute(name: string, value: string): void;
  subscribeToPush(): Promise<void>;
  /** Lets the service show its messages over the app; the listener hears of each. */
  showInAppMessages(listener: () => void): () => void;

  /** Asks for the customer's cards anew. Listeners hear when they are there, which may be never. */
  refreshCards(): void;
  onCardsUpdated(listener: () => void): () => void;
  /** The cards as of the last refresh, less those that were dismissed. */
  getCards(): Promise<ContentCard[]>;
  /** Passes over an id that isn't a card's. */
  logCardEvent(id: string, event: CardEvent): void;

  joinGroup(groupId: string): Promise<void>;
  leaveGroup(groupId: string): Promise<void>;
  logEvent(name: string, properties?: Record<string, unknown>): void;
}

/**
 * For a build that reaches no messaging service, which a phone needs a library for. It has nothing
 * for anybody, takes nobody into a group, and says what is missing when it is first asked.
 */
export function createAbsentMessagingClient(reportMissingService: () => void): MessagingClient {
  const listeners = new Set<() => void>();
  let isReported = false;
  const report = () => {
    if (!isReported) reportMissingService();
    isReported = true;
  };
  const refuse = async () => {
    throw new Error('This build has no messaging service');
  };
  return {
    changeUser: report,
    setAttribute() {},
    subscribeToPush: async () => {},
    showInAppMessages: () => () => {},
    refreshCards() {
      for (const listener of listeners) listener();
    },
    onCardsUpdated(listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    getCards: async () => [],
    logCardEvent() {},
    joinGroup: refuse,
    leaveGroup: refuse,
    logEvent() {},
  };
}
