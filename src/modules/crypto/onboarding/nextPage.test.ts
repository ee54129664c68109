import { activeCryptoApplicationId } from '@/domain/crypto/cryptoApplicationsApi';
import type { CryptoApplication } from '@/domain/crypto/endpoints';
import { firstPage, pageAfterEntrance } from './nextPage';

test('the latest word holds, while an older application can still be taken up', () => {
  const states: CryptoApplication['state'][] = ['DECLINED', 'STARTED'];
  const list = { applications: states.map((state) => ({ application_id: state, state })) };
  expect(firstPage(list)).toBe('CryptoDeclinedApplicationScreen');
  expect(activeCryptoApplicationId(list)).toBe('STARTED');
});

test.each([
  ['EMAIL_VERIFIED', undefined, { name: 'CryptoAgreements' }],
  ['EMAIL_VERIFICATION_PENDING', 'a@b.example', { name: 'CryptoEmailOTP' }],
  [undefined, 'a@b.example', { name: 'CryptoEmailOTP' }],
  ['EMAIL_NOT_FOUND', 'a@b.example', { name: 'CryptoUpdateEmail' }],
  // No code can go to an address that nobody knows.
  ['EMAIL_VERIFICATION_PENDING', undefined, { name: 'CryptoUpdateEmail' }],
] as const)('%s with %s leads on', (status, email, page) => {
  expect(pageAfterEntrance(status, email)).toMatchObject(page);
});
