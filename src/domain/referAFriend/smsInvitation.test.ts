/*
 * Tests how an invitation becomes the address of a text message, and what happens when no app
 * opens it. The platform check and the composer are mocked, so a test can choose the system and
 * the outcome.
 */
import { isAndroid } from '@/platform/os';
import { openSmsComposer } from '@/platform/textMessages/openSmsComposer';
import { buildSmsUri, createRefereeSmsIntent, getReferralLink } from './smsInvitation';

jest.mock('@/platform/os', () => ({ isAndroid: jest.fn() }));
jest.mock('@/platform/textMessages/openSmsComposer', () => ({ openSmsComposer: jest.fn() }));

/**
 * Splitting is enough, since an equals sign within the encoded text is "%3D" and can't form a
 * second "body=".
 */
const textOf = (uri: string) => decodeURIComponent(uri.split('body=')[1] ?? '');

test('each system has its own sign before the text', () => {
  jest.mocked(isAndroid).mockReturnValue(true);
  expect(buildSmsUri('(479) 555-0141', 'Hi')).toBe('sms:4795550141?body=Hi');
  jest.mocked(isAndroid).mockReturnValue(false);
  expect(buildSmsUri('+1 479-555-0141', 'Hi & bye')).toBe('sms:14795550141&body=Hi%20%26%20bye');
});

// The first row has a question mark but no link, so it stays. The third loses the sign of an empty
// query. In the last, the blank becomes "+".
test.each([
  ['Two words? Yes', 'Two words? Yes'],
  ['Join: https://x.example/a', 'Join: https://x.example/a'],
  ['Join: https://x.example/a?', 'Join: https://x.example/a'],
  ['Join: https://x.example/a?code=A B&c=ü', 'Join: https://x.example/a?code=A+B&c=%C3%BC'],
])('a link is one word: %s', (message, text) => {
  expect(textOf(buildSmsUri('1', message))).toBe(text);
});

test('a code with signs of its own arrives as it is, encoded once', () => {
  // The code passes through the link, the message and the body. Encoded once too often, it would
  // arrive as "Ann%26Bo+100%25".
  const link = getReferralLink({ referralCode: 'Ann&Bo 100%', campaignId: 'may/june' });
  const received = new URL(textOf(buildSmsUri('1', `Join: ${link}`)).slice('Join: '.length));
  expect(Object.fromEntries(received.searchParams)).toEqual({
    product: 'vantu_banking',
    referralCode: 'Ann&Bo 100%',
    campaignId: 'may/june',
  });
});

test('without an app for text messages there is another way, whose failure is told', async () => {
  const onError = jest.fn();
  const onFallback = jest.fn().mockRejectedValue('closed');
  const invitation = { phoneNumber: '1', body: 'Hi', onFallback, onError };
  jest.mocked(openSmsComposer).mockResolvedValueOnce(true);
  await createRefereeSmsIntent(invitation);
  expect(onFallback).not.toHaveBeenCalled();
  jest.mocked(openSmsComposer).mockResolvedValueOnce(false);
  await createRefereeSmsIntent(invitation);
  expect(onError).toHaveBeenCalledWith('closed');
});
