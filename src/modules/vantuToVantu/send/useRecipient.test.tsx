import { renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '@/core/store/createStore';
import type { VantuToVantuTransferRouteParams as Params } from '../routes';
import { useRecipient } from './useRecipient';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/core/profile/profileSelectors', () => ({
  selectProfileUserPhoneNumber: () => '+12125550101',
}));
beforeEach(() => jest.useFakeTimers());

const bob = { username: 'bobchen', first_name: 'Robert', preferred_name: 'Bob', last_name: 'Chen' };

test.each<[Params, object, reply?: object]>([
  [{ phoneNumber: '+44 479 555 0125' }, { problem: 'foreign number' }],
  [{ phoneNumber: '444795550125' }, { problem: 'foreign number' }],
  [{ phoneNumber: '(212) 555-0101' }, { problem: 'self' }],
  [{}, { problem: 'unknown' }],
  [{ source: 'QRCode', username: 'BobChen', firstName: 'Mom' }, { recipient: bob }],
  [{ source: 'QRCode', username: '+14795550122' }, { problem: 'unknown' }],
  [{ source: 'QRCode', username: 'nobody' }, { problem: 'unknown' }, {}],
])('opened with %j the screen has %j', async (params, found, reply = { user: bob }) => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json(reply));
  const store = createStore();
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>{children}</Provider>
  );
  const { result } = await renderHook(() => useRecipient(params), { wrapper });
  await waitFor(() => expect(result.current).toEqual(found));
});
