/*
 * Answers token requests by grant type: a code, a secret (passcode or last four digits) or a
 * refresh token. The two sign-ins find the customer, check what was given, refuse the blocked and
 * make a grant; a refresh finds the grant it already has. All three end in newTokens, which stores
 * the grant by its id and signs an access token for it. Revoking only marks the stored grant,
 * which ends its refresh tokens as well.
 */
import {
  AUTH0_PASSCODE_GRANT_TYPE,
  AUTH0_PASSCODE_REALM,
  AUTH0_PASSWORDLESS_GRANT_TYPE,
  AUTH0_REFRESH_GRANT_TYPE,
  AUTH0_SSN_REALM,
  type AuthErrorCode,
  type RefreshTokenBody,
  TOKEN_PATH,
  type TokenReply,
  type TokenRequestForm,
} from '../../../src/core/auth/endpoints.ts';
import { SCOPES } from '../../../src/core/session/claims.ts';
import type { Customer } from '../../customers/Customer.ts';
import { type Call, openPost } from '../../framework/route.ts';
import type { SandboxState } from '../../framework/SandboxState.ts';
import { ACCESS_TOKEN_SECONDS, readAccessToken, signAccessToken } from './accessToken.ts';
import { authError } from './authError.ts';
import { adoptEmail, customerByContact } from './customerByContact.ts';
import {
  type Grant,
  grantOfRefreshToken,
  grantsOf,
  idTokenOf,
  makeGrant,
  replaceRefreshToken,
  scopesOf,
} from './grants.ts';
import { redeemCode } from './signInCodes.ts';
import { countWrongSecret } from './wrongSecrets.ts';

/** Stands in the audience of those who get an account back. */
const RECOVERY = 'account-recovery';

export const tokenRoute = openPost<TokenRequestForm | RefreshTokenBody, TokenReply>(
  TOKEN_PATH,
  ({ state, body }) => {
    switch (body.grant_type) {
      case AUTH0_REFRESH_GRANT_TYPE:
        return refresh(state, body as RefreshTokenBody);
      case AUTH0_PASSWORDLESS_GRANT_TYPE:
        return signInByCode(state, body as TokenRequestForm);
      case AUTH0_PASSCODE_GRANT_TYPE:
        return signInBySecret(state, body as TokenRequestForm);
      default:
        throw authError('invalid_request', `Unknown grant type ${body.grant_type}.`);
    }
  },
);

async function signInByCode(state: SandboxState, { username, otp, realm }: TokenRequestForm) {
  const customer = customerByContact(state, username);
  // The code is redeemed before the block is checked, so only somebody with the right code learns
  // that the account is blocked.
  redeemCode(customer, otp);
  refuseBlocked(customer);
  const grant = makeGrant(customer, 'code', realm);
  const { refresh_token, ...tokens } = await newTokens(state, grant);
  // Whoever has yet to give their passcode can't put that off for good.
  const isRenewable = !tokens.scope.includes(SCOPES.LOGIN_WITH_PASSCODE);
  // Spreading `false` adds nothing, so the reply has no `refresh_token` field at all while the
  // passcode is still to be given.
  return { ...tokens, ...(isRenewable && { refresh_token }), id_token: idTokenOf(grant) };
}

async function signInBySecret(state: SandboxState, form: TokenRequestForm) {
  const customer = state.customers.find(
    ({ signInName }) => signInName === form.username.toLowerCase(),
  );
  const from = form.token ? await readAccessToken(state, form.token) : undefined;
  // A token sent along must belong to the customer who is named. An unknown name and somebody
  // else's token get the same words as a wrong secret.
  if (!customer || (form.token && from?.grant.customer !== customer)) {
    throw authError('invalid_grant', 'Wrong email or password.');
  }
  refuseBlocked(customer);
  const isPasscode = form.realm === AUTH0_PASSCODE_REALM;
  if (!isPasscode && form.realm !== AUTH0_SSN_REALM) {
    throw authError('invalid_request', `Unknown realm ${form.realm}.`);
  }
  const secret = isPasscode ? customer.passcode : customer.profile.last_four_ssn;
  // A customer without the secret is refused too; otherwise a missing password would equal a
  // missing passcode.
  if (!secret || form.password !== secret) {
    countWrongSecret(customer);
    throw authError('invalid_grant', 'Wrong email or password.');
  }
  customer.wrongSecrets = 0;
  // Matters for the last four digits only: a passcode stays the proof `passcode`, whatever the
  // audience says.
  const proof = form.audience?.includes(RECOVERY) ? 'recovery' : 'last four digits';
  return newTokens(state, makeGrant(customer, isPasscode ? 'passcode' : proof), form.audience);
}

async function refresh(state: SandboxState, { refresh_token }: RefreshTokenBody) {
  const grant = grantOfRefreshToken(grantsOf(state), refresh_token);
  if (!grant) throw authError('invalid_grant', 'Unknown or invalid refresh token.');
  // A refresh reports the block as `invalid_grant`, not as the `unauthorized` that a sign-in gets.
  refuseBlocked(grant.customer, 'invalid_grant');
  if (grant.customer.getsBareReplies) {
    // The old refresh token stays good where no new one comes.
    const { refresh_token: _, ...tokens } = await newTokens(state, grant);
    return tokens;
  }
  // Must come before newTokens, which puts the grant's current refresh token into the reply.
  replaceRefreshToken(grant);
  return newTokens(state, grant);
}

function refuseBlocked({ isBlocked }: Customer, code: AuthErrorCode = 'unauthorized') {
  if (isBlocked) throw authError(code, 'user is blocked');
}

async function newTokens(state: SandboxState, grant: Grant, audience = ''): Promise<TokenReply> {
  grantsOf(state).set(grant.id, grant);
  // A new account shows first in the token that is asked for then.
  adoptEmail(state, grant.customer);
  const scopes = scopesOf(grant);
  // The scopes above still follow from the old proof. With `code` as proof and `magic link` as the
  // new one, this reply keeps the step-up scope and the next refresh goes by the magic link.
  grant.proof = grant.newProof ?? grant.proof;
  if (audience.includes(SCOPES.ELEVATED)) scopes.push(SCOPES.ELEVATED);
  return {
    access_token: await signAccessToken(grant, scopes),
    expires_in: ACCESS_TOKEN_SECONDS,
    refresh_token: grant.refreshToken,
    token_type: 'Bearer',
    scope: scopes.join(' '),
  };
}

export const revokeRoute = openPost('/oauth/revoke', ({ state, body }: Call<{ token: string }>) => {
  const grant = grantOfRefreshToken(grantsOf(state), body.token);
  // An unknown token is no error. A replaced one still revokes the sign-in during its last minute.
  if (grant) grant.isRevoked = true;
});
