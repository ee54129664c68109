/*
 * Checks which showcase tiles a session gets: highlighted ones first, then the others in turn,
 * three at most. Rows write tiles as ids separated by spaces, and card() builds the tiles from
 * them.
 */
import { type FeaturedShowcaseCard, getShowcaseCardsToDisplay } from './FeaturedShowcaseCard';

/**
 * The clock stands still because "now" ends at this very moment; a millisecond later it would no
 * longer be highlighted.
 */
const NOW = new Date('2031-05-04T12:00:00Z');
beforeAll(() => jest.useFakeTimers({ now: NOW }));
afterAll(() => jest.useRealTimers());

/** "1" is a plain card, "now" and "later" are highlighted until then, "past" no longer is. */
const card = (promotionId: string) => {
  const hours = { past: -1, now: 0, later: 1 }[promotionId];
  const highlightedUntil =
    hours === undefined ? undefined : new Date(NOW.getTime() + hours * 3_600_000);
  return { promotionId, highlightedUntil } as FeaturedShowcaseCard;
};

// Session 7 gives turn floor(6 / 3) = 2, so four plain cards start at the third: 3 4 1. Session 13
// gives turn 4, and 4 % 4 starts over at 1.
test.each([
  { session: 0, offered: '1 2 3 4', shown: '1 2 3' },
  { session: 3, offered: '1 2 3 4', shown: '1 2 3' },
  { session: 4, offered: '1 2 3 4', shown: '2 3 4' },
  { session: 7, offered: '1 2 3 4', shown: '3 4 1' },
  { session: 13, offered: '1 2 3 4', shown: '1 2 3' },
  { session: 4, offered: '1 2', shown: '2 1' },
  { session: 4, offered: '1 2 later 3 4', shown: 'later 2 3' },
  { session: 4, offered: '1 now later', shown: 'now later 1' },
  { session: 4, offered: '1 past 2', shown: 'past 2 1' },
  { session: 4, offered: '', shown: '' },
])('session $session shows "$shown" of "$offered"', ({ session, offered, shown }) => {
  // Splitting '' gives [''], so the empty row offers one undefined candidate and checks that it is
  // dropped.
  const candidates = offered.split(' ').map((id) => (id ? card(id) : undefined));
  const cards = getShowcaseCardsToDisplay(candidates, session);
  expect(cards.map(({ promotionId }) => promotionId).join(' ')).toBe(shown);
});
