import { act, renderHook } from '@testing-library/react-native';
import { useAppReview } from './useAppReview';

const LIKED = ['rating: selected', { rating: 5 }];
const DISLIKED = ['rating: selected', { rating: 2 }];

async function open(RequestInAppReview = async () => true) {
  const events: unknown[] = [];
  const request = jest.fn(RequestInAppReview);
  const trackEvent = jest.fn(async (...event: unknown[]) => void events.push(event));
  // As in the app, finishing takes the dialog away.
  const onFinished = jest.fn(() => void unmount());
  const { result, unmount } = await renderHook(() =>
    useAppReview(trackEvent, { RequestInAppReview: request }, onFinished),
  );
  const choose = (stars: number) => act(async () => result.current.updateRating(stars));
  const write = (text: string) => act(async () => result.current.setFeedback(text));
  const send = () => act(() => result.current.rate());
  return { result, events, request, onFinished, choose, write, send, close: unmount };
}

test('a high rating goes on to the store and counts as finished', async () => {
  const dialog = await open();
  expect(dialog.result.current.submitEnabled).toBe(false);
  await dialog.choose(5);
  await dialog.send();
  expect(dialog.request).toHaveBeenCalledTimes(1);
  expect(dialog.onFinished).toHaveBeenCalledTimes(1);
  expect(dialog.events).toEqual([LIKED]);
});

test('a low rating asks for a reason first, then goes the same way', async () => {
  const dialog = await open();
  await dialog.choose(3);
  await dialog.send();
  expect(dialog.events).toEqual([]);
  expect(dialog.result.current).toMatchObject({ isFeedbackRequired: true, submitEnabled: false });
  await dialog.write('Too slow');
  await dialog.send();
  expect(dialog.events).toEqual([['rating: selected', { rating: 3, description: 'Too slow' }]]);
  expect(dialog.request).toHaveBeenCalledTimes(1);
});

test('closing reports a rating without its unsent reason, or that there was none', async () => {
  const rated = await open();
  await rated.choose(2);
  await rated.send();
  await rated.write('Too sl');
  await rated.close();
  expect(rated.events).toEqual([DISLIKED]);

  const unrated = await open();
  await unrated.close();
  expect(unrated.events).toEqual([['rating: dismissed']]);
});

test('a store that fails doesn’t keep the dialog open', async () => {
  const dialog = await open(() => Promise.reject(new Error('No store')));
  await dialog.choose(5);
  await dialog.send();
  expect(dialog.onFinished).toHaveBeenCalledTimes(1);
});
