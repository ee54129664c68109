export { TRN_CODE } from '../../../../src/domain/transactions/codes/trnCodes.ts';
