import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import type { ApplicationStatus } from '@/core/onboarding/OnboardingApplication';
import { updateApplication, updatePartner } from '@/core/onboarding/onboardingSlice';
import { createStore } from '@/core/store/createStore';
import { useHasOnlyToSubmit } from './useHasOnlyToSubmit';

jest.mock('@/core/flags/booleanFlags', () => ({ useBooleanFlag: jest.fn() }));

const person = {
  person_id: 'p',
  first_name: 'Nadia',
  last_name: 'Newman',
  email: 'n@example.com',
  phone_number: '+12125550100',
  address: {
    address1: '1 Elm St',
    city: 'Springdale',
    state: 'AR',
    postal_code: '72764',
    country_code: 'USA',
  },
  dob: '1990-01-31',
  ssn: '123454321',
};

test.each<[boolean, boolean, ApplicationStatus, object]>([
  [true, true, 'APPLICATION_STARTED', {}],
  [false, false, 'APPLICATION_STARTED', {}],
  [false, true, 'APPLICATION_SUBMITTED', {}],
  [false, true, 'APPLICATION_STARTED', { dob: undefined }],
])('the shop hears of an unsent application: %s', async (expected, isFlagOn, status, missing) => {
  jest.mocked(useBooleanFlag).mockReturnValue(isFlagOn);
  const store = createStore();
  store.dispatch(updatePartner('GROVANE_SHOPPER_POS_LOAN'));
  store.dispatch(
    updateApplication({
      application_id: 'a',
      status,
      last_updated: '',
      product_type: 'vantu_pos_loan',
      people: [{ ...person, ...missing }],
    }),
  );
  const { result } = await renderHook(() => useHasOnlyToSubmit(), {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  expect(result.current).toBe(expected);
});
