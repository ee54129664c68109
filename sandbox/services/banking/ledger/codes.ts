export { TRN_CODE } from '../../../../src/domain/transactions/trnCodes.ts';
