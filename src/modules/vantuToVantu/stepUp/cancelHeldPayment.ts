import type { AppDispatch } from '@/core/store/createStore';
import { verificationCommands } from '@/domain/banking/commands/verificationCommands';
import type { Payment } from '../send/Payment';

const command = verificationCommands.endpoints.bankingCommandVantuToVantuCancelCustomerVerification;

/** Gives the money that was set aside back to the sender; false unless that is confirmed. */
export async function cancelHeldPayment(dispatch: AppDispatch, { vantuToVantuId }: Payment) {
  const payment = { vantu_to_vantu_id: vantuToVantuId };
  const { error } = await dispatch(command.initiate(payment, { track: false }));
  return error === undefined;
}
