import type { ContentCard } from '@/platform/messaging/MessagingClient';
import { isWeb } from '@/platform/os';
import { mapContentCardsToBulletins, tryMapToSocialProofTile } from './cardMappings';

jest.mock('@/platform/os', () => ({
  ...jest.requireActual('@/platform/os'),
  isWeb: jest.fn(() => false),
}));

const card = (changes: Partial<ContentCard> = {}, extras = {}): ContentCard => ({
  id: 'one',
  title: 'Title',
  cardDescription: 'Text',
  domain: 'Open',
  url: 'https://link.tamlo.example/link/home',
  dismissible: true,
  ...changes,
  extras: {
    bulletinType: 'bulletin',
    displayScreens: 'HomeTab',
    sort: '2',
    backgroundColor: 'backgroundTertiary',
    titleTextColor: 'contentPrimary',
    messageTextColor: 'contentSecondary',
    icon: 'GenericInfo',
    pocketId: 'p1',
    ...extras,
  },
});
const marketing = (changes: Partial<ContentCard> = {}) =>
  card(
    { id: 'ad', image: 'https://pictures.example/1', ...changes },
    { bulletinType: 'marketingBulletin' },
  );

test('a card becomes a bulletin with all that stands on it', () => {
  expect(mapContentCardsToBulletins([card()])).toEqual([
    {
      id: 'one',
      header: 'Title',
      subheader: 'Text',
      buttonText: 'Open',
      link: 'https://link.tamlo.example/link/home',
      image: 'GenericInfo',
      backgroundColor: 'backgroundTertiary',
      headerColor: 'contentPrimary',
      subheaderColor: 'contentSecondary',
      isMarketingBulletin: false,
      displayScreens: 'HomeTab',
      isDismissible: true,
      priority: 2,
      pocketId: 'p1',
    },
  ]);
});

test('in a browser, a card says the same under other names', () => {
  jest.mocked(isWeb).mockReturnValue(true);
  const web = { description: 'Web text', linkText: 'Go', imageUrl: 'https://pictures.example/2' };
  const texts = { header: 'Title', subheader: 'Web text', buttonText: 'Go' };
  expect(
    mapContentCardsToBulletins([card(web, { image: 'GenericNotifications' }), marketing(web)]),
  ).toMatchObject([
    { ...texts, image: 'GenericNotifications', isMarketingBulletin: false },
    { ...texts, image: web.imageUrl, isMarketingBulletin: true },
  ]);
  expect(mapContentCardsToBulletins([marketing({ ...web, imageUrl: undefined })])).toEqual([]);
  jest.mocked(isWeb).mockReturnValue(false);
});

test('the most urgent comes first; of two alike, the one that the service gave first', () => {
  const cards = [card({ id: 'c' }), marketing({ id: 'd' }), card({ id: 'a' }, { sort: '-1.5' })];
  expect(mapContentCardsToBulletins(cards).map(({ id }) => id)).toEqual(['a', 'c', 'd']);
});

test.each<[string, ContentCard, boolean]>([
  ['without its link', card({ url: null }), true],
  ['for this kind of phone', card({}, { deviceType: 'Android' }), true],
  ['for another kind', card({}, { deviceType: 'ios' }), false],
  ['whose place isn’t a number', card({}, { sort: 'first' }), false],
  ['of a type written otherwise', card({}, { bulletinType: 'Bulletin' }), false],
  ['without a board', card({}, { displayScreens: '' }), false],
  ['that advertises without a picture', marketing({ image: undefined }), false],
])('a card %s', (_, shown, shows) => {
  expect(mapContentCardsToBulletins([shown])).toHaveLength(shows ? 1 : 0);
});

test('what others do needs two lines, and no button', () => {
  const proof = { bulletinType: 'SocialProof', screen: 'Discover', header: 'H', subheader: 'S' };
  const tile = (extras: ContentCard['extras']) =>
    tryMapToSocialProofTile({ id: 'p', dismissible: false, extras });
  expect(tile(proof)).toMatchObject({ displayScreens: 'Discover', isDismissible: true });
  expect(tile({ ...proof, subheader: undefined })).toBeUndefined();
});
