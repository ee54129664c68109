import { type WhoAmI, WhoAmIStatus } from './WhoAmI';

export const getDepositAccountWhoAmIStatus = ({ products }: WhoAmI): WhoAmIStatus =>
  products?.demand_deposit_accounts?.status ?? WhoAmIStatus.NotFound;

export const hasDepositAccountAppAccess = ({ products }: WhoAmI): boolean =>
  products?.demand_deposit_accounts?.has_app_access ?? false;

export const hasLoanAccountAppAccess = ({ products }: WhoAmI): boolean =>
  products?.pos_loan?.has_app_access ?? false;

export const hasWalletAccountAppAccess = ({ products }: WhoAmI): boolean =>
  products?.vantu_wallet?.has_app_access ?? false;
