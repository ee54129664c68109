import { createStore } from '@/core/store/createStore';
import { investApplicationApi } from './investApplicationApi';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

test.each([
  ['IN_PROGRESS', 'refused'],
  ['PENDING', 'sent'],
])('an application that is “%s” after a refusal counts as %s', async (state, ending) => {
  jest.useFakeTimers({ advanceTimers: true });
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async (input) =>
      (input as Request).method === 'GET'
        ? Response.json({ application: { application_id: 'mine', state } })
        : Response.json({ type: 'DATA_MISSING' }, { status: 409 }),
    );
  const { submitInvestApplicationData: submit } = investApplicationApi.endpoints;
  const application = { applicationId: 'mine', accepted_tcs: [] };
  const { error } = await createStore().dispatch(submit.initiate(application));
  expect(error ? 'refused' : 'sent').toBe(ending);
});
