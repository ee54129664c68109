import type { WalletDevice, WalletDeviceVerification } from '@/domain/banking/endpoints';
import type { Customer } from '../../../customers/Customer.ts';
import { typeError } from '../../../framework/ApiError.ts';
import { perCustomer } from '../../../framework/perState.ts';
import { post, type Route } from '../../../framework/route.ts';
import { SentCode } from '../../identity/SentCode.ts';
import { findCard } from './walletDevices.ts';

/** Tries with all the codes of one card together. */
const ATTEMPTS = 3;

type Check = { code: SentCode; attemptsLeft: number };

const checksOf = perCustomer(() => new Map<string, Check>());

/** Texts the customer a code, without which the new card is of no use. */
export function holdForCode(customer: Customer, device: WalletDevice) {
  device.device_status.status = 'UNAVAILABLE';
  checksOf(customer).set(device.device_id, {
    code: new SentCode(customer),
    attemptsLeft: ATTEMPTS,
  });
}

function requireCheck(customer: Customer, id: string | undefined): Check {
  const check = checksOf(customer).get(findCard(customer, id).device_id);
  if (!check?.attemptsLeft) throw typeError(400, 'STEP_UP_MAX_ATTEMPTS_MET');
  return check;
}

export const cardVerificationRoutes: Route[] = [
  post<WalletDeviceVerification, { device_id: string }>(
    '/wallet-devices/:deviceId/verification',
    ({ customer, params, body }) => {
      const check = requireCheck(customer, params.deviceId);
      const refusal = check.code.refusalOf(body.verification_data.otp);
      if (refusal === 'expired') throw typeError(400, 'STEP_UP_EXPIRED');
      if (refusal) {
        check.attemptsLeft -= 1;
        throw typeError(
          400,
          check.attemptsLeft ? 'STEP_UP_INCORRECT_INPUT' : 'STEP_UP_MAX_ATTEMPTS_MET',
        );
      }
      const device = findCard(customer, params.deviceId);
      device.device_status.status = 'AVAILABLE';
      return { device_id: device.device_id };
    },
  ),
  post('/wallet-devices/:deviceId/verification/code', ({ customer, params }) => {
    requireCheck(customer, params.deviceId).code = new SentCode(customer);
  }),
];
