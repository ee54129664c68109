import { screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { createStore } from '@/core/store/createStore';
import { PosLoanOnboardingAutoCompleteAddressForm } from './PosLoanOnboardingAutoCompleteAddressForm';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('shows no state that the shopper hasn’t chosen, as the address would lack it', async () => {
  await renderInKit(
    <Provider store={createStore()}>
      <PosLoanOnboardingAutoCompleteAddressForm
        isAddressVerifyError={false}
        setIsAddressVerifyError={jest.fn()}
        onAddressSelectFromSearch={jest.fn()}
        onDone={jest.fn()}
      />
    </Provider>,
  );
  expect(screen.getByText('State')).toBeTruthy();
  expect(screen.queryByText('Alabama')).toBeNull();
});
