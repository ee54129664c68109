import { createStore } from '@/core/store/createStore';
import { pocketCommands } from '@/domain/banking/commands/pocketCommands';
import { creditBuilderCommands } from '@/domain/creditBuilder/creditBuilderCommands';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
afterEach(() => jest.useRealTimers());

const { bankingCommandSetUpPayAutosave: setUpAutosave } = pocketCommands.endpoints;
const { creditBuilderCommandUpdateAutopay: updateAutopay } = creditBuilderCommands.endpoints;

/** What is on already, from an account that stays the same. */
const pockets = [
  { pocket_id: 'autosave', type: 'PayAutosave', pay_autosave_settings: { enabled: true } },
  { pocket_id: 'builder', auto_pay: { payment_source_id: 'checking' } },
];
const autopay = {
  pocket_id: 'builder',
  payment_source: 'Pocket',
  payment_source_id: 'checking',
  amount_type: { type: 'FIXED', amount: 50 },
} as never;

test.each([
  ['paycheck autosave', 200, 'made'],
  ['paycheck autosave', 409, 'refused'],
  ['autopay', 200, 'made'],
  ['autopay', 409, 'refused'],
])('another amount for %s, of which no record tells, is after a %d %s', async (...row) => {
  const [name, status, ending] = row;
  jest.useFakeTimers({ advanceTimers: true });
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async (input) =>
      (input as Request).method === 'GET' ? Response.json(pockets) : Response.json({}, { status }),
    );
  const { dispatch } = createStore();
  const { error } =
    name === 'autopay'
      ? await dispatch(updateAutopay.initiate(autopay))
      : await dispatch(setUpAutosave.initiate({ amount_type: 'FIXED', amount: 50 }));
  expect(error ? 'refused' : 'made').toBe(ending);
});
