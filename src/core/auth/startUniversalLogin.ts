/*
 * Opens the hosted login page and turns whatever goes wrong there into a logged `Auth0Error`.
 */
import { config } from '@/core/settings/config';
import { openHostedLogin } from '@/platform/openHostedLogin';
import { logAuthFailure, mapAuth0SDKError } from './authErrors';
import { AUTH_ADDRESS } from './postToAuth';

/**
 * The standard OpenID Connect scope that asks for a refresh token.
 */
const UNIVERSAL_LOGIN_SCOPES = 'offline_access';

/** Signs in through the identity provider's own page. */
export async function startUniversalLogin() {
  // The `await` matters: with a bare `return`, a rejection would get past this `catch` unmapped.
  try {
    return await openHostedLogin({
      address: AUTH_ADDRESS,
      clientId: config.AUTH0_MOBILE_CLIENT_ID,
      scopes: [UNIVERSAL_LOGIN_SCOPES],
      parameters: {
        vtwo: 'true',
        // Only the builds of testers have these.
        prefillEmail: config.DEBUG_USER_EMAIL,
        prefillPassword: config.DEBUG_PASSWORD,
      },
    });
  } catch (thrown) {
    // A customer who cancels is logged as a warning.
    const error = mapAuth0SDKError(thrown);
    logAuthFailure('Failed to authorize via webAuth', error);
    throw error;
  }
}
