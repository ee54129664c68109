/*
 * Checks what `Loaded` draws for a reading: its data, the skeleton, a failure with a retry button
 * or the not-found message. Small fixtures describe the states of a reading; some tests combine
 * them with `together` or pass them through `latest` first. Each table pairs a reading with the
 * text that must be visible.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { Text } from 'vantu-ui/atoms/Text';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { latest, type Reading, together } from '@/core/api/reading';
import { createStore } from '@/core/store/createStore';
import { Loaded, type LoadedProps } from './Loaded';

/**
 * The fixtures without data leave `currentData` out, so they can be spread over this one: `{
 * ...there('Card'), ...failed }` keeps 'Card' and gains the error.
 */
const there = (currentData: string) => ({ currentData, isFetching: false });
const coming = { isFetching: true };
const failed = { isFetching: false, error: { status: 500 } };
/**
 * Still carries the error of the attempt before. `Loaded` looks at `isFetching` first, so the
 * skeleton is expected and not the failure.
 */
const tryingAgain = { isFetching: true, error: { status: 500 } };
const notFound = { isFetching: false, error: { status: 404 } };
/**
 * Neither under way nor failed. `Loaded` takes this as gone, unless it is given `onRetry`.
 */
const notAsked = { isFetching: false, isUninitialized: true };

// A failure outweighs a reading on its way, and that outweighs one not asked for: `[coming,
// failed]` gives the failure, `[coming, notAsked]` the skeleton. The last row has a 404 but no
// `mayBeGone`, so it counts as late and can be tried again.
test.each<[string, Reading<string>[], string]>([
  ['all there', [there('Card'), there('account')], 'Card and account'],
  [
    'kept where a later reading fails',
    [{ ...there('Card'), ...failed }, there('account')],
    'Card and account',
  ],
  ['one on its way', [there('Card'), coming], 'Loading'],
  ['one that is asked for again', [there('Card'), tryingAgain], 'Loading'],
  ['one that waits for the other’s id', [coming, notAsked], 'Loading'],
  ['one failed, whatever becomes of the other', [coming, failed], 'We couldn’t load your card'],
  ['one failed that the other waited for', [failed, notAsked], 'We couldn’t load your card'],
  ['no account to ask for', [there('Card'), notAsked], 'We can’t find this'],
  ['not there yet', [there('Card'), notFound], 'We couldn’t load your card'],
])('several readings together: %s', async (_, readings, text) => {
  await draw(together(...readings));
  expect(screen.getByText(text)).toBeVisible();
});

// After `latest`, data counts only once it is freshly read. The same list shows its text at rest,
// the skeleton while it is read anew and the failure when that goes wrong.
test.each<[string, Reading<string[]>, string]>([
  ['read', { currentData: ['No such card'], isFetching: false }, 'No such card'],
  ['being read anew', { currentData: ['No such card'], isFetching: true }, 'Loading'],
  ['not read anew', { currentData: ['No such card'], ...failed }, 'We couldn’t load your card'],
])('a list that may lack what is new, %s', async (_, list, text) => {
  await draw(latest(list));
  expect(screen.getByText(text)).toBeVisible();
});

// `mayBeGone` changes the outcome for a 404 only; a 500 still offers another try.
test.each<[string, Reading<string[]>, string]>([
  ['not found', notFound, 'We can’t find this'],
  ['not read', failed, 'We couldn’t load your card'],
])('a record that an old link may lead to, %s', async (_, query, text) => {
  await draw(query, { mayBeGone: true });
  expect(screen.getByText(text)).toBeVisible();
});

// `onRetry` outweighs `mayBeGone`: even a 404 and a reading not asked for keep their button.
test.each<[string, Reading<string[]>]>([
  ['not on its list yet', { isFetching: false }],
  ['not found', notFound],
  ['without an id yet', notAsked],
])('what may come late can be asked for again: %s', async (_, query) => {
  const onRetry = jest.fn();
  await draw(query, { mayBeGone: true, onRetry });
  await userEvent.press(screen.getByText('Try again'));
  expect(onRetry).toHaveBeenCalledTimes(1);
});

type Ways = Pick<LoadedProps<string[]>, 'mayBeGone' | 'onRetry'>;

/**
 * Joins the data with ' and ', which is how 'Card' and 'account' become the 'Card and account'
 * expected above.
 */
const draw = (query: Reading<string[]>, ways?: Ways) =>
  renderInKit(
    <Provider store={createStore()}>
      <Loaded
        query={query}
        skeleton={<Text>Loading</Text>}
        failedTitle="We couldn’t load your card"
        failedTestID="card-failed"
        {...ways}
      >
        {(parts) => <Text>{parts.join(' and ')}</Text>}
      </Loaded>
    </Provider>,
  );
