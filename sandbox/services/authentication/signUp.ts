import { addresses } from '../../../src/core/settings/settings.ts';
import { becomeUser } from '../../customers/becomeCustomer.ts';
import { typeError } from '../../framework/ApiError.ts';
import { authenticationCommand, openAuthenticationCommand } from './authenticationCommand.ts';
import { joinAccounts } from './joinAccounts.ts';
import { provenBy, spendProof } from './ownership.ts';
import { setPasscode } from './passcodes.ts';

const TOKENS_WITHOUT_USER = 1;

export const createUser = authenticationCommand('CREATE_USER', ({ customer }) => {
  if (customer.userId) return;
  if (customer.emailFromPartner) {
    throw typeError(409, 'EMAIL_TAKEN', { email: customer.emailFromPartner });
  }
  becomeUser(customer, { afterReads: TOKENS_WITHOUT_USER });
});

/** Someone new proved that the account behind their e-mail is theirs, and goes on with it. */
export const claimUser = authenticationCommand(
  'CLAIM_UNAUTHENTICATED_USER',
  ({ state, customer, body }) => {
    const email = provenBy(state, body.email_ownership_token, 'email');
    const owner = state.customers.find((other) => other.email === email && other.userId);
    if (!owner || customer.userId) throw typeError(409, 'NOTHING_TO_CLAIM');
    setPasscode(owner, body.passcode);
    spendProof(state, body.email_ownership_token);
    joinAccounts(state, customer, owner);
    return { passcode_user_email: owner.signInName };
  },
);

export const submitPartnerLead = openAuthenticationCommand(
  'SUBMIT_PARTNER_LEAD_OAUTH_CODE',
  ({ body }) => {
    const page = new URL('/link/onboarding', addresses.VANTU_WEB_URL);
    page.searchParams.set('partner', body.partner_id);
    page.searchParams.set('productIntent', body.product_types.join(','));
    return { offers: [{ redirect_url: page.href }] };
  },
);

export const acceptOauth = authenticationCommand('OAUTH_ACCEPT', ({ body }) => {
  const page = new URL('https://bank-data.example/oauth/return');
  page.searchParams.set('state', body.state);
  page.searchParams.set('error', body.error);
  return { redirect_uri: page.href };
});
