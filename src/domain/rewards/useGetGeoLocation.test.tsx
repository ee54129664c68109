import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import type { Session } from '@/core/session/types';
import { createStore } from '@/core/store/createStore';
import { updateSession } from '@/core/store/slices/sessionSlice';
import {
  type Coordinates,
  selectUserCoordinates,
  selectUserSharedCoordinates,
  updateUserCoordinates,
  updateUserId,
} from '@/core/store/slices/userSlice';
import { bankingUsersApi } from '@/domain/bankingUser/bankingUsersApi';
import { getDevicePosition } from '@/platform/location/getDevicePosition';
import { checkPermission, requestPermission } from '@/platform/permissions/systemPermissions';
import { useGetGeoLocation } from './useGetGeoLocation';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/platform/location/getDevicePosition', () => ({ getDevicePosition: jest.fn() }));
jest.mock('@/platform/permissions/systemPermissions');

const HERE = { latitude: 40.7, longitude: -74 };
const AT_HOME = { latitude: 36.4, longitude: -94.2 };

const Stack = createNativeStackNavigator();
function Page(props: Parameters<typeof useGetGeoLocation>[0]) {
  useGetGeoLocation(props);
  return null;
}

type Visit = { customer?: string; held?: Coordinates; isMainThing?: boolean };
let customers = 0;

/** Opens a page that needs the position, and gives the one in use and the one that was shared. */
async function open({ customer = `${customers++}`, held, isMainThing }: Visit = {}) {
  const replies = {
    '/geocode/json': { results: [{ geometry: { location: { lat: 36.4, lng: -94.2 } } }] },
    [`/users/${customer}`]: { home_address: { postal_code: '72712' } },
  };
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const { pathname } = new URL((input as Request).url);
    return Response.json(
      Object.entries(replies).find(([end]) => pathname.endsWith(end))?.[1] ?? {},
    );
  });
  const store = createStore();
  store.dispatch(updateUserId(customer));
  const banking = { id: 'vantu_banking', display_status: 'ON' };
  store.dispatch(updateSession({ enrollments: { vantu_banking: banking } } as Session));
  if (held) store.dispatch(updateUserCoordinates(held));
  await store.dispatch(
    bankingUsersApi.endpoints.getBankingUsersUserId.initiate({ userId: customer }),
  );
  await renderInKit(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Page">{() => <Page isMainThing={isMainThing} />}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  for (let round = 0; round < 8; round++) await act(() => jest.advanceTimersByTimeAsync(20));
  return [selectUserCoordinates, selectUserSharedCoordinates].map((of) => of(store.getState()));
}

beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.mocked(requestPermission).mockResolvedValue('granted');
  jest.mocked(getDevicePosition).mockResolvedValue(HERE);
});

test('a customer who allows it is where the device says', async () => {
  expect(await open()).toEqual([HERE, HERE]);
});

test.each<[string, () => unknown]>([
  ['who refuses', () => jest.mocked(requestPermission).mockResolvedValue('blocked')],
  ['who can’t be asked', () => jest.mocked(requestPermission).mockRejectedValue(new Error())],
  ['whose device fails', () => jest.mocked(getDevicePosition).mockRejectedValue(new Error())],
])('a customer %s is taken to be at home, which they never shared', async (_, prepare) => {
  prepare();
  expect(await open()).toEqual([AT_HOME, undefined]);
});

test('nobody is asked while a position is held', async () => {
  expect(await open({ held: AT_HOME })).toEqual([AT_HOME, undefined]);
  expect(requestPermission).not.toHaveBeenCalled();
});

test('who has refused is asked again only where all is about what is nearby, unlike the next customer', async () => {
  jest.mocked(requestPermission).mockResolvedValue('denied');
  const isAsked = async (visit: Visit) => {
    jest.mocked(requestPermission).mockClear();
    await open(visit);
    return jest.mocked(requestPermission).mock.calls.length > 0;
  };
  expect(await isAsked({ customer: 'Ana' })).toBe(true);
  expect(await isAsked({ customer: 'Ana' })).toBe(false);
  expect(await isAsked({ customer: 'Ana', isMainThing: true })).toBe(true);
  expect(await isAsked({ customer: 'Ben' })).toBe(true);

  // In the phone's settings.
  jest.mocked(checkPermission).mockResolvedValue('granted');
  expect(await open({ customer: 'Ben' })).toEqual([HERE, HERE]);
});
