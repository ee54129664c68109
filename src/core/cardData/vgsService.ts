import { exhaustiveMatchingGuard } from '@/core/errors/exhaustiveMatchingGuard';
import { config } from '@/core/settings/config';
import type { CardFieldName, CardVaultBackEnd } from '@/platform/cardVault/cardVaultTypes';

/** The back end that a card form is for. */
export type VgsService = CardVaultBackEnd;
export type VgsFormField = CardFieldName;

export const ALL_FORM_FIELDS: VgsFormField[] = ['CARD_NUMBER', 'CARD_EXPIRY', 'CARD_CVC'];

/** The vault's way to a back end. */
export function routeIdOf(service: VgsService): string {
  switch (service) {
    case 'ZARROW':
      return config.VGS_ROUTE_ID;
    case 'HALDEN':
    case 'TOKENS':
      return config.HALDEN_VGS_ROUTE_ID;
    default:
      return exhaustiveMatchingGuard(service);
  }
}
