import { giveUsername } from '../../../customers/becomeCustomer.ts';
import type { Customer } from '../../../customers/Customer.ts';
import { typeError } from '../../../framework/ApiError.ts';
import { bankingCommand } from '../bankingCommand.ts';
import { bankingUserOf } from '../users/bankingUser.ts';
import { featuresOf } from '../users/features.ts';
import { US_PHONE } from './appUsers.ts';
import { syncedNumbersOf } from './contacts.ts';

function requireMayPayPeople(customer: Customer) {
  const isOn = featuresOf(customer).user_can_send_vantu_to_vantu === 'AVAILABLE';
  if (!isOn) throw typeError(403, 'FEATURE_UNAVAILABLE');
}

export const peopleOnboardingCommands = [
  bankingCommand('VANTU_TO_VANTU_COMPLETE_ONBOARDING', ({ state, customer }) => {
    requireMayPayPeople(customer);
    giveUsername(customer, state.customers);
    bankingUserOf(customer).is_vantu_to_vantu_onboarding_completed = true;
  }),
  bankingCommand('VANTU_TO_VANTU_COMPLETE_EXTERNAL_SEND_ONBOARDING', ({ customer }) => {
    requireMayPayPeople(customer);
    bankingUserOf(customer).is_vantu_to_vantu_external_onboarding_completed = true;
  }),
  bankingCommand('VANTU_TO_VANTU_SYNC_CONTACTS', ({ customer, body: { phone_numbers } }) => {
    if (!phone_numbers.every((number) => US_PHONE.test(number))) {
      throw typeError(400, 'INVALID_PHONE_NUMBER');
    }
    const synced = syncedNumbersOf(customer);
    synced.clear();
    for (const number of phone_numbers) synced.add(number);
  }),
];
