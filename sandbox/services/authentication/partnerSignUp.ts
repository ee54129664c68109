/*
 * Answers partner sign-ups with the address of the page to open next, built from the request's
 * fields.
 */
import { linkSettings } from '../../../src/core/settings/linkSettings.ts';
import { authenticationCommand, openAuthenticationCommand } from './authenticationCommand.ts';

export const submitPartnerLead = openAuthenticationCommand(
  'SUBMIT_PARTNER_LEAD_OAUTH_CODE',
  ({ body }) => {
    const page = new URL('/onboarding', linkSettings.VANTU_WEB_URL);
    page.searchParams.set('partner', body.partner_id);
    // `searchParams` encodes what it is given, so the types a and b end up as `productType=a%2Cb`,
    // and a value can't add parameters of its own.
    page.searchParams.set('productType', body.product_types.join(','));
    return { offers: [{ redirect_url: page.href }] };
  },
);

export const acceptOauth = authenticationCommand('OAUTH_ACCEPT', ({ body }) => {
  const page = new URL('https://bank-data.example/oauth/return');
  page.searchParams.set('state', body.state);
  page.searchParams.set('error', body.error);
  return { redirect_uri: page.href };
});
