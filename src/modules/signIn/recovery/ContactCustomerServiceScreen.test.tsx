import { fireEvent, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { updateDDACrossSellEntryPoint } from '@/core/onboarding/onboardingSlice';
import { createStore } from '@/core/store/createStore';
import { ContactCustomerServiceScreen } from './ContactCustomerServiceScreen';

const mockGone: unknown[] = [];
jest.mock('@/domain/onboarding/useExitOnboarding', () => ({
  useExitOnboarding: () => ({ exitOnboarding: () => mockGone.push('out') }),
}));
jest.mock('@/domain/crossSell/useCrossSellEntryPoint', () => ({
  useCrossSellEntryPoint: () => async (entryPoint: unknown) => mockGone.push(entryPoint),
}));

const OFFER = { trigger: 'CASHBACK_BANNER' };

test.each([
  ['from an offer go back to it', OFFER, OFFER],
  ['on their own leave', undefined, 'out'],
])('applicants without an e-mail who came %s', async (_, entryPoint, end) => {
  mockGone.length = 0;
  const store = createStore();
  if (entryPoint) store.dispatch(updateDDACrossSellEntryPoint(entryPoint));
  await renderInKit(
    <Provider store={store}>
      <ContactCustomerServiceScreen />
    </Provider>,
  );
  await fireEvent.press(screen.getByTestId('contact-customer-service-button'));
  expect(mockGone).toEqual([end]);
});
