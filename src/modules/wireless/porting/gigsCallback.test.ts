import { readCallbackStatus } from './gigsCallback';

const CALLBACK = 'https://link.example/link/wireless/transfer-in-progress';

test.each([
  [`${CALLBACK}?status=success`, 'success'],
  [`${CALLBACK}?status=&step=2`, ''],
  [`${CALLBACK}?status=success&status=user_aborted`, 'user_aborted'],
  [`${CALLBACK}?step=2`, undefined],
  [CALLBACK, undefined],
  ['https://transfers.example/pin?status=success', undefined],
])('%s ends the visit with %j', (address, status) => {
  expect(readCallbackStatus(address, CALLBACK)).toBe(status);
});
