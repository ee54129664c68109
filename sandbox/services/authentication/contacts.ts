import { typeError } from '../../framework/ApiError.ts';
import { authenticationCommand } from './authenticationCommand.ts';
import { updateEmail, updatePhoneNumber } from './contactUpdates.ts';
import { startOwnership, verifyOwnership } from './ownership.ts';

export const contactCommands = [
  authenticationCommand('START_EMAIL_OWNERSHIP', ({ customer, body }) =>
    startOwnership(customer, { kind: 'email', value: body.email }),
  ),
  authenticationCommand('VERIFY_EMAIL_OWNERSHIP', ({ state, customer, body }) => {
    const contact = { kind: 'email', value: body.email } as const;
    return { ownership_token: verifyOwnership(state, customer, contact, body.otp) };
  }),
  updateEmail,
  authenticationCommand('DISASSOCIATE_EMAIL', ({ customer }) => {
    if (!customer.email) throw typeError(400, 'NO_EMAIL_TO_DISASSOCIATE');
    customer.email = undefined;
  }),

  authenticationCommand('START_PHONE_NUMBER_OWNERSHIP', ({ customer, body }) =>
    startOwnership(customer, { kind: 'phone', value: body.phone_number }),
  ),
  authenticationCommand('VERIFY_PHONE_NUMBER_OWNERSHIP', ({ state, customer, body }) => {
    const contact = { kind: 'phone', value: body.phone_number } as const;
    return { ownership_token: verifyOwnership(state, customer, contact, body.otp) };
  }),
  updatePhoneNumber,
  authenticationCommand('DISASSOCIATE_PHONE_NUMBER', ({ customer }) => {
    customer.phone = undefined;
  }),
];
