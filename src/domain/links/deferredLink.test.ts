import {
  cleanDeferredLink,
  getDeferredLink,
  NO_STATE_MESSAGE,
  openDeferredLink,
  storeDeferredLink,
} from './deferredLink';

const log = jest.spyOn(console, 'log').mockImplementation(() => {});
const errors = () => log.mock.calls.filter(([line]) => String(line).startsWith('ERROR'));

beforeEach(() => {
  cleanDeferredLink();
  log.mockClear();
});

const failWith = (error: unknown) => () => {
  throw error;
};

test('the latest link is opened, once', () => {
  const open = jest.fn();
  storeDeferredLink('link/spend');
  storeDeferredLink('/link/home?token=secret');
  openDeferredLink(open);
  openDeferredLink(open);
  expect(open.mock.calls).toEqual([['/link/home?token=secret']]);
  expect(JSON.stringify(log.mock.calls)).not.toContain('secret');
});

test('a link that was kept while another opened goes on waiting', () => {
  storeDeferredLink('/link/first');
  openDeferredLink(() => storeDeferredLink('/link/second'));
  expect(getDeferredLink()?.path).toBe('/link/second');
});

test('a link waits as long as its data is missing or opening it fails, but not for a screen that doesn’t exist', () => {
  storeDeferredLink('/link/home');
  openDeferredLink((path) => {
    storeDeferredLink(path);
    throw new Error(NO_STATE_MESSAGE);
  });
  expect(errors()).toEqual([]);
  openDeferredLink(failWith(new Error('No navigator')));
  expect(errors()).toHaveLength(1);
  expect(getDeferredLink()?.path).toBe('/link/home');

  openDeferredLink(failWith(new Error(NO_STATE_MESSAGE)));
  expect(getDeferredLink()).toBeUndefined();
});
