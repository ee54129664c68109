import { TRN_CODE } from '../../../../src/domain/transactions/trnCodes.ts';
import type { Booking } from './ledger.ts';

const POSTAL_CODES = { Springdale: '72762', Rogers: '72756', Fayetteville: '72701' };
export type Town = keyof typeof POSTAL_CODES;

/** The row of something bought with the card in a shop, but for its amount. */
export const purchaseAt = (
  merchant: string,
  category: string,
  city: Town = 'Springdale',
): Omit<Booking, 'cents'> => ({
  description: merchant,
  category,
  trn_code: TRN_CODE.CARD_PURCHASE,
  source_type: 'PHYSICAL_CARD',
  client_display: { title: merchant, description: `${city}, AR` },
  pos_geo: {
    address1: `${merchant.length * 37} Main Street`,
    city,
    state: 'AR',
    postal_code: POSTAL_CODES[city],
  },
});
