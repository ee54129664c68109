import { toSubmission } from './useVgsSubmitDataLegacy';

const reply = (answer: object) => toSubmission({ code: 200, requestId: 'r', ...answer });

test.each([
  [{ wallet_device: { device_id: 'a' }, card_id: 'b' }, 'a'],
  [{ card_id: 'b', device_id: 'c' }, 'b'],
  [{ device_id: 'c' }, 'c'],
])('an added card %j is known as "%s"', (body, walletDeviceId) => {
  expect(reply({ body })).toMatchObject({ walletDeviceId, showError: false, requestId: 'r' });
});

test.each([
  ['without an id', { body: {} }],
  ['without anything', {}],
  ['that refuses the card in no words', { error: { type: 'CARD_REFUSED' } }],
])('an answer %s is a failure with texts', (_, answer) => {
  const { showError, errorTitle, errorMessage } = reply(answer);
  expect([showError, errorTitle !== '', errorMessage !== '']).toEqual([true, true, true]);
});

test('a refusal says why in its own words', () => {
  const error = { type: 'CARD_ALREADY_ADDED', displayTitle: 'Known', displayText: 'It’s there' };
  expect(reply({ error })).toMatchObject({
    errorTitle: 'Known',
    errorMessage: 'It’s there',
    errorType: 'CARD_ALREADY_ADDED',
  });
});
