import {
  selectDebitOCTFeePercentageConstant,
  selectDebitOCTMinimumFeeConstant,
} from '@/core/api/sharedConstants/transferConstants';
import { useAppSelector } from '@/core/store/hooks';
import { getDebitOCTFeeAmount } from '@/domain/transfers/accounts/transferTerms';

/** What it costs to push the amount to a debit card, in dollars. */
export const useDebitOCTFee = (amount: number): number | undefined =>
  getDebitOCTFeeAmount(
    amount,
    useAppSelector(selectDebitOCTFeePercentageConstant),
    useAppSelector(selectDebitOCTMinimumFeeConstant),
  );
