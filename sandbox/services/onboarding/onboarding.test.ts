import { afterAll, beforeAll, beforeEach, expect, test } from '@jest/globals';
import { customerWho, openSandbox } from '../../testing/openSandbox.ts';

let sandbox: Awaited<ReturnType<typeof openSandbox>>;
let token: string;

beforeAll(async () => {
  sandbox = await openSandbox();
});
afterAll(() => sandbox.close());

beforeEach(async () => {
  sandbox.startAfresh();
  const { phone, code } = customerWho('new');
  await sandbox.startCode(phone);
  token = (await sandbox.grantByCode(phone, code)).body.access_token;
  await sandbox.post('/zarrow/authentication/command', { command_name: 'CREATE_USER' }, { token });
});

async function send(command_name: string, args: object = {}) {
  const { status, body } = await sandbox.post(
    '/zarrow/onboarding/command',
    { command_name, ...args },
    { token },
  );
  return status === 200 ? body : { status, ...body };
}

async function read(id: string, reads = 1) {
  const get = () => sandbox.get(`/zarrow/onboarding/applications/${id}`, { token });
  for (let count = 1; count < reads; count += 1) await get();
  return (await get()).body;
}

const HOME = {
  address1: '1 Elm St',
  city: 'Springdale',
  state: 'AR',
  postal_code: '72764',
  country_code: 'USA',
};

async function apply(ssn: string) {
  const { application_id } = await send('START_APPLICATION', { product_intent: 'vantu_banking' });
  const { people } = await read(application_id);
  const of = { application_id, person_id: people[0].person_id };
  const updates = [
    send('UPDATE_PERSON_SSN', { ...of, ssn }),
    send('UPDATE_PERSON_DOB', { ...of, dob: '1990-01-31' }),
    send('UPDATE_HOME_ADDRESS', { ...of, ...HOME }),
  ];
  await Promise.all(updates);
  await read(application_id, 2);
  const { tcs_required: tcs } = people[0];
  for (const document of tcs) await send('ACCEPT_TERMS_AND_CONDITIONS', document);
  const submit = () => send('SUBMIT_APPLICATION', { ...of, tcs });
  return { of, submit, read: (reads: number) => read(application_id, reads) };
}

test.each([
  ['123454321', 'APPLICATION_APPROVED'],
  ['123450001', 'APPLICATION_DENIED'],
  ['123450002', 'APPLICATION_MANUAL_REVIEW_REQUIRED'],
  ['123450010', 'APPLICATION_PENDING'],
])(
  'an application with the tax id %s ends as %s, some reads after it was sent',
  async (ssn, end) => {
    const application = await apply(ssn);
    await application.submit();
    expect(await application.read(1)).toMatchObject({ status: 'APPLICATION_SUBMITTED' });
    expect(await application.read(4)).toMatchObject({ status: end, people: [{ ssn }] });
  },
);

test('who gives what was asked for once more is approved', async () => {
  const application = await apply('123450004');
  await application.submit();
  expect(await application.read(5)).toMatchObject({ step_up_data: { pii_fields: ['name'] } });
  const verify_pii = { first_name: 'Nadia', last_name: 'Newman' };
  await send('SUBMIT_ADDITIONAL_PII_STEPUP', { ...application.of, verify_pii });
  await application.submit();
  expect(await application.read(5)).toMatchObject({ status: 'APPLICATION_APPROVED' });
});

test('whoever starts again goes on with the application they began, and can’t send it twice', async () => {
  const application = await apply('123454321');
  const again = { product_intent: 'vantu_banking' };
  expect(await send('START_APPLICATION', again)).toEqual({
    application_id: application.of.application_id,
  });
  await application.submit();
  await application.read(5);
  await application.submit();
  expect(await application.read(1)).toMatchObject({ status: 'APPLICATION_APPROVED' });
});

test('a card from a store becomes one of the account’s a little after it was linked', async () => {
  await send('START_USER_APPLICATION', { partner: 'GROVANE_RETAIL' });
  const { application_id } = await send('START_APPLICATION', { product_intent: 'vantu_banking' });
  const card = { command_name: 'LINK_CARD', application_id, CARD_NUMBER: '4242424242424242' };
  const { incomm_id } = (await sandbox.post('/vault/onboarding/command', card, { token })).body;

  const cards = async () => (await sandbox.get('/zarrow/banking/cards', { token })).body;
  expect(await cards()).toEqual([]);
  expect(await cards()).toMatchObject([{ card_id: expect.stringContaining(incomm_id) }]);
});

test('the money on a card from a store is in the account that is opened for it, once', async () => {
  const { of } = await apply('123454321');
  const card = { ...of, command_name: 'LINK_CARD', CARD_NUMBER: '4242424242424242' };
  await sandbox.post('/vault/onboarding/command', card, { token });
  await sandbox.post('/vault/onboarding/command', card, { token });
  const pockets = async () => (await sandbox.get('/zarrow/banking/pockets', { token })).body;
  expect(await pockets()).toEqual([]);
  const { phone } = customerWho('new');
  await sandbox.post('/sandbox/enrollments', { phone, enrollment: 'vantu_banking' });
  expect(await pockets()).toContainEqual(expect.objectContaining({ balance: 50 }));
});

test('a customer gets a bank once, and keeps it', async () => {
  const read = async () =>
    (await sandbox.get('/zarrow/onboarding/partner-bank/dda', { token })).body;
  const assigned = await send('ASSIGN_DDA_PARTNER_BANK');
  expect(await read()).toEqual(assigned);
  expect(await send('ASSIGN_DDA_PARTNER_BANK')).toMatchObject({
    status: 409,
    type: 'USER_PARTNER_BANK_ALREADY_ASSIGNED',
  });
  expect(await read()).toEqual(assigned);
});
