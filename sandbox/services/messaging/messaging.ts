import { readFileSync } from 'node:fs';
import type { MessagingEvent } from '@/platform/messaging/createStandInMessagingClient';
import type { ContentCard } from '@/platform/messaging/MessagingClient';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { notFound } from '../../framework/ApiError.ts';
import { type Call, openGet, openPost, type Route } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';
import { campaignsOf } from './contentCards.ts';
import { groupsLeftBy } from './pushGroups.ts';

const DRAWINGS = 'assets/images/drawings/';

/** The service knows customers by their id alone; the app gives it no token. */
function customerOf({ state, params }: Pick<Call, 'state' | 'params'>) {
  const customer = state.customers.find(({ userId }) => userId === params.user);
  if (!customer) throw notFound('UNKNOWN_USER');
  return customer;
}

const changeGroup = (method: 'PUT' | 'DELETE', change: (left: Set<string>, id: string) => void) =>
  ({
    method,
    path: '/users/:user/groups/:group',
    open: true,
    answer: (call) => change(groupsLeftBy(customerOf(call)), call.params.group ?? ''),
  }) satisfies Route;

/** A card's parts bear the names that phones know them by, and those for browsers. */
function toReply(card: ContentCard, drawings: string): ContentCard {
  const image = card.image?.endsWith('.svg') ? drawings + card.image : card.image;
  return {
    ...card,
    image,
    imageUrl: image,
    description: card.cardDescription,
    linkText: card.domain,
    extras: { ...card.extras, image: card.extras.icon },
  };
}

/** Brings campaigns to customers: content cards, messages over the app, push groups. */
export const messaging: Service = {
  at: STAND_IN_PATHS.MESSAGING,
  // A card without a title still has its text.
  mayLack: [
    'title',
    'domain',
    'linkText',
    'url',
    'extras.product',
    'extras.icon',
    'extras.image',
    'extras.cta',
    'extras.deeplink',
  ],
  routes: [
    openGet<ContentCard[]>('/users/:user/cards', (call) =>
      campaignsOf(customerOf(call)).cards.map((card) =>
        toReply(card, `http://${call.headers.get('host')}${STAND_IN_PATHS.MESSAGING}/drawings/`),
      ),
    ),
    openGet<string[]>('/users/:user/messages', (call) =>
      campaignsOf(customerOf(call)).messages.splice(0),
    ),
    openPost<MessagingEvent>('/users/:user/events', (call) => {
      const { body } = call;
      if (!('card' in body) || body.event !== 'dismissal') return;
      const campaigns = campaignsOf(customerOf(call));
      campaigns.cards = campaigns.cards.filter(({ id }) => id !== body.card);
    }),
    changeGroup('PUT', (left, group) => left.delete(group)),
    changeGroup('DELETE', (left, group) => left.add(group)),
    openGet('/drawings/:name', ({ params }) => {
      const name = /^\w+\.svg$/.exec(params.name ?? '')?.[0];
      if (!name) throw notFound('UNKNOWN_DRAWING');
      return new Response(readFileSync(DRAWINGS + name), {
        headers: { 'content-type': 'image/svg+xml' },
      });
    }),
  ],
};
