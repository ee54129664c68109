import { screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import * as latestVersion from '@/core/api/families/getLatestVersion';
import type { EnrollmentKey } from '@/core/enrollments/Enrollments';
import type { Session } from '@/core/session/types';
import * as environment from '@/core/settings/environment';
import { createStore } from '@/core/store/createStore';
import { updateSession } from '@/core/store/slices/sessionSlice';
import { ProfileRestrictedCard } from './ProfileRestrictedCard';
import { VantuAppTrademark } from './VantuAppTrademark';

jest.mock('@/platform/device/getAppVersionNumber', () => ({ getAppVersionNumber: () => '1.9.0' }));

test.each<[EnrollmentKey[], string[]]>([
  [['vantu_banking'], ['contact customer service']],
  [
    ['vantu_partner_pos_loan', 'vantu_credit_card'],
    ['contact customer service', 'sign in at Ostrane', 'go to Vostrel'],
  ],
])('a restricted customer with %j is told where to go', async (products, links) => {
  const store = createStore();
  const entries = products.map((key) => [key, { id: '1', display_status: 'ON' }]);
  store.dispatch(updateSession({ enrollments: Object.fromEntries(entries) } as unknown as Session));
  await renderInKit(
    <Provider store={store}>
      <ProfileRestrictedCard isUserRestricted />
    </Provider>,
  );
  expect(screen.getAllByRole('link').map(({ props }) => props.children)).toEqual(links);
});

test.each([
  ['a newer version', true, { latestVersion: '1.10.0', isUpdateAvailable: true }, 'Version 1.9.0'],
  [
    'this version',
    true,
    { latestVersion: '1.9.0', isUpdateAvailable: false },
    'Version 1.9.0, the latest',
  ],
  ['nothing to read', true, undefined, 'Version 1.9.0'],
  [
    'a newer version than a test build',
    false,
    { latestVersion: '1.10.0', isUpdateAvailable: true },
    'Version 1.9.0',
  ],
])('the app store has %s', async (_, isProd, latest, text) => {
  jest.spyOn(environment, 'isProd').mockReturnValue(isProd);
  jest
    .spyOn(latestVersion, 'getLatestVersion')
    .mockImplementation(async () => latest ?? Promise.reject(new Error('no page')));
  await renderInKit(
    <Provider store={createStore()}>
      <VantuAppTrademark />
    </Provider>,
  );
  expect((await screen.findByTestId('app-version')).props.children).toBe(text);
  const isOffered = isProd && latest?.isUpdateAvailable === true;
  expect(screen.queryAllByRole('button')).toHaveLength(isOffered ? 1 : 0);
});
