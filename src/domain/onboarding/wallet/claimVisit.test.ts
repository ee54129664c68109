import { createStore } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import { updateUserId } from '@/core/store/slices/userSlice';
import { claimVisit } from './claimVisit';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

const OWN = '+12125550102';

test.each([
  ['the customer’s own number', OWN, true],
  ['no number', undefined, true],
  ['another number', '+12125550100', false],
])('a visit that names %s', async (_, phone_number, isClaimed) => {
  const sent: string[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const request = input as Request;
    if (request.method === 'GET') return Response.json({ phone_number: OWN });
    sent.push((await request.json()).command_name);
    return Response.json({ application_id: 'visit', user: { phone_number } });
  });
  const store = createStore();
  store.dispatch(updateUserId('me'));
  await claimVisit(store.dispatch, { code: 'code', crewlineData: null });
  expect(sent.includes('CLAIM_TAMLO_GROVANE_REFERRAL')).toBe(isClaimed);
  expect(store.getState().app.errorModal.isVisible).toBe(!isClaimed);
  store.dispatch(customerLeft());
});
