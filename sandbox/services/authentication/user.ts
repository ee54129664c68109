import {
  AUTHENTICATION_USERS_PATH,
  type AuthenticationUser,
} from '../../../src/domain/authUser/endpoints.ts';
import { typeError } from '../../framework/ApiError.ts';
import { perCustomer } from '../../framework/perState.ts';
import { get } from '../../framework/route.ts';
import { Settling } from '../../framework/Settling.ts';
import { isTakenByStranger } from '../banking/people/appUsers.ts';
import { authenticationCommand } from './authenticationCommand.ts';

type Verified = { email: boolean; phone: boolean };

/** Whether the e-mail and phone number are verified, which a change shows only after some reads. */
export const verifiedOf = perCustomer(
  ({ clock, email, phone, signInName, situation }) =>
    new Settling<Verified>(clock, {
      // One that was only given while signing up is yet to be verified.
      email: email !== undefined && email === signInName && situation !== 'new to crypto',
      phone: phone !== undefined,
    }),
);

export const getUser = get<AuthenticationUser>(
  `${AUTHENTICATION_USERS_PATH}/:userId`,
  ({ customer }) => {
    const verified = verifiedOf(customer).read();
    return {
      email: customer.email,
      phone_number: customer.phone,
      has_passcode: customer.passcode !== undefined,
      has_verified_email: verified.email,
      has_verified_phone_number: verified.phone,
    };
  },
);

export const updateUsername = authenticationCommand(
  'UPDATE_USERNAME',
  ({ state, customer, body }) => {
    const username = body.username.trim();
    if (!username || username.length > 20) throw typeError(400, 'USERNAME_INVALID');
    const holder = state.customers.find(
      (other) => other.username?.toLowerCase() === username.toLowerCase(),
    );
    const isTaken = holder ? holder !== customer : isTakenByStranger(username);
    if (isTaken) throw typeError(409, 'USERNAME_TAKEN');
    customer.username = username;
  },
);

/** Enough for the owner to know the address, and too little for anyone else. */
export const maskEmail = (email = '') => email.replace(/^(.).*(?=@)/, '$1•••');
