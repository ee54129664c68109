import type { ContentCard } from '@/platform/messaging/MessagingClient';
import { hosts } from '../../../src/core/settings/settings.ts';
import type { Customer } from '../../customers/Customer.ts';
import { perCustomer } from '../../framework/perState.ts';
import { linkedAccountsOf } from '../banking/outside/linkedAccounts.ts';
import { holdsChecking } from '../banking/pockets/pockets.ts';
import { pollCard } from '../milestones/poll.ts';

/** An `image` without a host is one of the drawings in `assets/images/drawings`. */
const LINK_A_BANK: ContentCard = {
  id: 'card-link-a-bank',
  title: 'Add your bank',
  cardDescription: 'Link it, and move money for free.',
  domain: 'Link a bank',
  url: `https://${hosts.LINK_HOST}/link/banking/linked-accounts`,
  image: 'money.svg',
  dismissible: true,
  extras: {
    bulletinType: 'marketingBulletin',
    displayScreens: 'HomeTab',
    sort: '10',
    product: 'Cash',
    backgroundColor: 'backgroundTertiary',
    titleTextColor: 'contentPrimaryDark',
    messageTextColor: 'contentPrimaryDark',
  },
};

const OTHERS_PAID_HERE: ContentCard = {
  id: 'card-others-pay',
  dismissible: true,
  extras: {
    bulletinType: 'SocialProof',
    screen: 'Discover',
    header: 'Two in three get their pay here',
    subheader: 'It comes up to two days early.',
    cta: 'See how',
    deeplink: `https://${hosts.LINK_HOST}/link/banking/directdeposit`,
    product: 'Cash',
  },
};

const lacksBank = (customer: Customer) =>
  holdsChecking(customer) && linkedAccountsOf(customer).length === 0;

/** What campaigns keep for a customer. Nobody is offered what they have. */
export const campaignsOf = perCustomer((customer) => ({
  cards: [
    ...(lacksBank(customer) ? [LINK_A_BANK] : []),
    ...(customer.situation === 'collects points' ? [pollCard, OTHERS_PAID_HERE] : []),
  ],
  /** Texts that show over the app, each once. */
  messages: [] as string[],
}));

export type CampaignChange = {
  /** Takes the place of a card with the same id. */
  cards?: (Partial<ContentCard> & Pick<ContentCard, 'id'>)[];
  /** Ids of cards that end. */
  ended?: string[];
  messages?: string[];
};

/** What tests and developers change of the campaigns from outside. */
export function changeCampaigns(customer: Customer, change: CampaignChange) {
  const { cards = [], ended = [], messages = [] } = change;
  const campaigns = campaignsOf(customer);
  const replaced = [...ended, ...cards.map(({ id }) => id)];
  campaigns.cards = [
    ...campaigns.cards.filter(({ id }) => !replaced.includes(id)),
    ...cards.map((card) => ({ dismissible: true, extras: {}, ...card })),
  ];
  campaigns.messages.push(...messages);
}
