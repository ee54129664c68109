export { TRN_CODE } from '../../../../src/modules/transactions/codes/trnCodes.ts';
