/*
 * Renders a page whose text comes from the store and checks that it takes up a change before the
 * customer leaves but keeps its last text afterwards.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { selectPartner } from '@/core/onboarding/onboardingSelectors';
import { updatePartner } from '@/core/onboarding/onboardingSlice';
import { createStore } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import { useAppSelector } from '@/core/store/hooks';
import { presentationOf, usePresentationFromConfig } from './presentation';

/**
 * Builds a new config with the current partner on each render, so what holds the text still must
 * be usePresentationFromConfig.
 */
const Ending = () =>
  usePresentationFromConfig(
    presentationOf(Text, { children: useAppSelector(selectPartner) ?? 'no partner' }),
  );

test('a page follows what is known of the customer until they have left, and then stays as it is', async () => {
  const store = createStore();
  await render(
    <Provider store={store}>
      <Ending />
    </Provider>,
  );
  // This change must come through first; otherwise a page that never updates would pass too.
  await act(() => store.dispatch(updatePartner('GROVANE_ASSOCIATE')));
  expect(screen.getByText('GROVANE_ASSOCIATE')).toBeTruthy();
  await act(() => store.dispatch(customerLeft()));
  expect(screen.getByText('GROVANE_ASSOCIATE')).toBeTruthy();
});
