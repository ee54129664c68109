import type { PosLoanSummary, WhoAmI } from '../whoAmI/WhoAmI';

/** The pay-later loan a customer has already applied for: the current one, else the last. */
export const existingPosLoanFromWhoAmI = ({ products }: WhoAmI): PosLoanSummary | undefined =>
  products?.pos_loan?.active_applications[0] ?? products?.pos_loan?.most_recent_application;

export const isExistingUserBasedOnExistingPosLoans = (whoAmI: WhoAmI): boolean =>
  existingPosLoanFromWhoAmI(whoAmI)?.verified_user ?? false;

export const hasExistingPosLoanMatchingPosLoanFromLink = (
  whoAmI: WhoAmI,
  posLoanId: string,
): boolean => existingPosLoanFromWhoAmI(whoAmI)?.pos_loan_id === posLoanId;
