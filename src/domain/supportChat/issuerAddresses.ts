import { STAND_IN_PATHS } from '@/core/api/constants/standInPaths';
import { config } from '@/core/settings/config';
import { standInUrl } from '@/core/settings/environment';
import type { IssuerAddresses } from '@/platform/issuerChat/ChatSdk';

const addressesOf = (chatHost: string, apiHost: string): IssuerAddresses => ({
  webSocketURL: `wss://${chatHost}/connect`,
  availabilityApiUrl: `https://${apiHost}/v1/utility/chat/agent/availability`,
});

const { CREDIT_CARD_CHAT_HOST: CHAT, CREDIT_CARD_CHAT_API_HOST: API } = config;

const ADDRESSES: Record<string, IssuerAddresses | undefined> = {
  qa: addressesOf(`test.${CHAT}`, `test.${API}`),
  staging: addressesOf(`acceptance.${CHAT}`, `staging.${API}`),
  production: addressesOf(CHAT, API),
};

/** Where the issuer answers this build. */
export function getIssuerAddresses(): IssuerAddresses {
  const standIn = standInUrl(STAND_IN_PATHS.ISSUER_CHAT);
  if (standIn) {
    return {
      webSocketURL: `${standIn.replace('http', 'ws')}/connect`,
      availabilityApiUrl: `${standIn}/availability`,
    };
  }
  const addresses = ADDRESSES[config.CREDIT_CARD_CHAT_ENV];
  if (!addresses) throw new Error('The issuer has no chat for this environment');
  return addresses;
}
