import { SCOPES } from '../../../src/core/session/claims.ts';
import type {
  DupeAccountCheck,
  DupeAccountCheckReply,
} from '../../../src/domain/authUser/endpoints';
import type { Customer } from '../../customers/Customer.ts';
import { notFound, typeError } from '../../framework/ApiError.ts';
import { perCustomer } from '../../framework/perState.ts';
import type { CustomerCall } from '../../framework/route.ts';
import { signAccessToken } from '../identity/accessToken.ts';
import { grantsOf, makeGrant } from '../identity/grants.ts';
import { SentCode } from '../identity/SentCode.ts';
import { authenticationCommand } from './authenticationCommand.ts';
import { joinAccounts } from './joinAccounts.ts';
import { maskEmail } from './user.ts';

/** What the last check of this applicant's details found, and the code on its way there. */
const foundFor = perCustomer((): { account?: Customer; code?: SentCode } => ({}));

/** The same person is whoever has the same name, birthday and last four digits of the tax id. */
function findAccount(call: CustomerCall<DupeAccountCheck>): DupeAccountCheckReply {
  const { state, customer, body } = call;
  const account = state.customers.find(
    ({ userId, profile }) =>
      userId &&
      userId !== customer.userId &&
      profile.last_name.toLowerCase() === body.last_name.trim().toLowerCase() &&
      profile.dob === body.dob &&
      profile.last_four_ssn === body.ssn.slice(-4),
  );
  foundFor(customer).account = account;
  return { account_recovery_required: !!account, email: account && maskEmail(account.email) };
}

function sendCodeToAccount(applicant: Customer): Customer {
  const found = foundFor(applicant);
  if (!found.account) throw notFound('NO_EXISTING_ACCOUNT');
  found.code = new SentCode(found.account);
  return found.account;
}

function confirmAccount(applicant: Customer, otp: string): Customer {
  const { account, code } = foundFor(applicant);
  if (!account || !code || code.refusalOf(otp)) throw typeError(400, 'OTP_CODE_INVALID');
  return account;
}

export const accountRecoveryCommands = [
  authenticationCommand('CHECK_DUPE_ACCOUNT', (call) => {
    const reply = findAccount(call);
    if (reply.account_recovery_required) sendCodeToAccount(call.customer);
    return reply;
  }),
  authenticationCommand('CHECK_DUPE_ACCOUNT_V2', findAccount),

  authenticationCommand('VERIFY_ACCOUNT_RECOVERY_OTP', async ({ state, customer, body }) => {
    const grant = makeGrant(confirmAccount(customer, body.otp), 'code');
    grantsOf(state).set(grant.id, grant);
    return { access_token: await signAccessToken(grant, [SCOPES.VERIFY_LAST_FOUR_SSN]) };
  }),

  authenticationCommand('START_ACCOUNT_MERGE', ({ customer }) => ({
    email: maskEmail(sendCodeToAccount(customer).email),
  })),
  authenticationCommand('VERIFY_ACCOUNT_MERGE', ({ state, customer, body }) =>
    joinAccounts(state, customer, confirmAccount(customer, body.otp)),
  ),
];
