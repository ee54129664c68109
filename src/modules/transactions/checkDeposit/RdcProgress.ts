import type { RdcCheckStatus } from '@/domain/banking/endpoints/checkDepositTypes';

/** A deposit, and the hold on its money where there is one. */
export type RdcProgress = { rdc: RdcCheckStatus; hold?: RdcCheckStatus['hold'] };
