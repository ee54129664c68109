import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { messagingClient } from '@/core/comms/messagingClient';
import { getAppVersionNumber } from '@/platform/device/getAppVersionNumber';
import type { ContentCard } from '@/platform/messaging/MessagingClient';
import { getContentCards } from './contentCards';
import { useCommunityPollListener, useCSATSurveyListener } from './useBrazeContentCardOffer';

jest.mock('@/platform/device/getAppVersionNumber');

const client = jest.mocked(messagingClient);
const listeners = new Set<() => void>();
let cards: ContentCard[];
let arrive: () => void;

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  jest.mocked(getAppVersionNumber).mockReturnValue('2.9.5 (311)');
  cards = [];
  listeners.clear();
  arrive = () => {
    for (const listener of listeners) listener();
  };
  jest.spyOn(client, 'onCardsUpdated').mockImplementation((listener) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  });
  // The quickest service there can be answers while it is asked.
  jest.spyOn(client, 'refreshCards').mockImplementation(() => arrive());
  jest.spyOn(client, 'getCards').mockImplementation(async () => cards);
  jest.spyOn(client, 'logCardEvent').mockImplementation(() => {});
  jest.spyOn(client, 'logEvent').mockImplementation(() => {});
});

const card = (id: string, extras: ContentCard['extras']) => ({ id, dismissible: true, extras });

test('cards are read once they are renewed, and by nobody listening afterwards', async () => {
  arrive = () => {};
  const read = jest.fn();
  void getContentCards().then(read);
  await jest.advanceTimersByTimeAsync(4000);
  expect(read).not.toHaveBeenCalled();
  for (const listener of listeners) listener();
  await jest.advanceTimersByTimeAsync(0);
  expect(read).toHaveBeenCalledTimes(1);
  expect(listeners.size).toBe(0);
});

test('without the network, what the device holds has to do', async () => {
  arrive = () => {};
  cards = [card('held', {})];
  const read = getContentCards();
  await jest.advanceTimersByTimeAsync(5000);
  expect(await read).toHaveLength(1);
});

test('cards are meant for some versions of the app', async () => {
  cards = [
    card('all', {}),
    card('later', { minVersion: '2.10.0' }),
    card('unreadable', { minVersion: '1.2' }),
    card('until now', { maxVersion: '2.9.5' }),
  ];
  expect((await getContentCards()).map(({ id }) => id)).toEqual(['all', 'until now']);
});

const Stack = createNativeStackNavigator();
const OnScreen = ({ children }: PropsWithChildren) => (
  <NavigationContainer>
    <Stack.Navigator>
      <Stack.Screen name="Home">{() => children}</Stack.Screen>
    </Stack.Navigator>
  </NavigationContainer>
);

const poll = (extras: ContentCard['extras']) => ({
  type: 'offer',
  campaign: 'community_poll',
  pollId: 'p',
  questionCopy: 'Q',
  titleCopy: 'T',
  option1Id: '1',
  option1Copy: 'One',
  ...extras,
});

test.each([true, false])('the latest poll counts; kept: %s', async (keepCards) => {
  cards = [
    card('old', poll({ pollId: 'old' })),
    card('new', poll({ option3Id: '3', option3Copy: '', option6Id: '6', option6Copy: 'Six' })),
    card('none', poll({ type: 'bulletin' })),
  ];
  const onPoll = jest.fn();
  await renderHook(() => useCommunityPollListener(onPoll, keepCards), { wrapper: OnScreen });
  await act(() => jest.advanceTimersByTimeAsync(0));
  const options = [
    { id: '1', copy: 'One' },
    { id: '6', copy: 'Six' },
  ];
  expect(onPoll.mock.calls).toEqual([
    [{ cardId: 'new', pollId: 'p', questionCopy: 'Q', titleCopy: 'T', options }],
  ]);
  // Nothing that is reported of the new one would count after its dismissal.
  expect(client.logCardEvent.mock.calls).toEqual(keepCards ? [] : [['old', 'dismissal']]);
});

test('a poll without an answer to choose isn’t handed on', async () => {
  cards = [card('p', poll({ option1Copy: '' }))];
  const onPoll = jest.fn();
  await renderHook(() => useCommunityPollListener(onPoll), { wrapper: OnScreen });
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(client.logCardEvent).toHaveBeenCalledTimes(1);
  expect(onPoll).not.toHaveBeenCalled();
});

test('a survey starts the campaign that its card names', async () => {
  cards = [
    card('s', {
      type: 'offer',
      campaign: 'csat_survey_prompt',
      contact_id: 'c1',
      secondary_campaign_event: 'ask',
    }),
  ];
  await renderHook(useCSATSurveyListener, { wrapper: OnScreen });
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(client.logEvent.mock.calls).toEqual([['ask', { contact_id: 'c1' }]]);
});
