import type { LoansAccountSummary, PurchasePower } from '@/modules/payLater/endpoints';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { PAY_LATER_PATHS } from '../../../src/modules/payLater/endpoints.ts';
import { forOwnAccount } from '../../framework/forOwnAccount.ts';
import { get } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';

const PATH = '/posloan/v1';

/** The accounts of purchases that the partner's shoppers pay later. */
export const payLater: Service = {
  at: `${STAND_IN_PATHS.HALDEN}${PATH}`,
  routes: [
    get<LoansAccountSummary>(
      PAY_LATER_PATHS.ACCOUNT_SUMMARY,
      forOwnAccount('vantu_partner_pos_loan', 'accountId', () => ({ state: 'ACTIVE' })),
    ),
    get<PurchasePower>(
      PAY_LATER_PATHS.PURCHASE_POWER,
      forOwnAccount('vantu_partner_pos_loan', 'accountId', () => ({ purchase_power: 750 })),
    ),
  ],
};
