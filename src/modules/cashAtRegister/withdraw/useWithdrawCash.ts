/*
 * Gathers what a withdrawal depends on, namely the chosen pocket, the fee and the limits, and runs
 * the rules for the given amount over them. The screen gets back a verdict to show and goOn, which
 * carries the amount and the pocket's id to the barcode screen.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useNumericFlag } from '@/core/flags/numericFlags';
import { penniesToDollars } from '@/core/format/currency';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingFeeQuery } from '@/domain/banking/bankingFeesApi';
import { useGetCashOutLimitsQuery } from '@/domain/banking/cashBarcodeApi';
import { getFeeAmount, leaveForFee } from '@/domain/banking/fees';
import { runWithdrawCashRules } from '@/domain/transfers/rules/cashRules';
import type { CashAtRegisterRoutes } from '../routes';
import { useCashPocket } from '../useCashPocket';

/**
 * Makes both queries ask again on each mount or change of arguments, instead of relying on a
 * cached fee or limit.
 */
const anew = { refetchOnMountOrArgChange: true };

/** How much cash the customer may take out of which pocket, at what fee, and the way to the barcode. */
export function useWithdrawCash(amount: number) {
  const navigation = useNavigation<NavigationProp<CashAtRegisterRoutes>>();
  const userId = useAppSelector(selectUserId);
  const { pocket, setPocket, ...pockets } = useCashPocket();
  const fee = useGetBankingFeeQuery({ userId, service: 'BARCODE_CASH_OUT' }, anew);
  const limits = useGetCashOutLimitsQuery({ userId }, anew);
  const terms = [fee, limits];

  // The rules run on every render, even before the data is there, with a balance of 0 standing in
  // for a pocket not yet known. Their verdict is used only when isKnown holds.
  const rules = runWithdrawCashRules({
    amount,
    maxInputAmount: leaveForFee(pocket?.availableBalance ?? 0, fee.data),
    fee: getFeeAmount(fee.data),
    barCodeCashOutLimits: limits.data,
    maxAmountAllowed: penniesToDollars(
      useNumericFlag('incomm-barcode-disbursement-amount-maximum'),
    ),
    minAmountAllowed: limits.data?.minimum_amount,
  });
  // Without this check, a customer would see a refusal based on the 0 balance while things are
  // still loading. A failed refetch that still has earlier data counts as known, and not as
  // failed.
  const isKnown = pocket !== undefined && terms.every(({ data }) => data !== undefined);
  return {
    pocket,
    setPocket,
    fee: fee.data,
    refusal: isKnown && !rules.allow && rules.display ? rules.reason || undefined : undefined,
    canContinue: isKnown && rules.allow,
    hasFailed: pockets.hasFailed || terms.some(({ data, isError }) => isError && !data),
    goOn() {
      // Narrows the type as well: the route needs the id of a real pocket.
      if (!pocket) return;
      const params = { direction: 'from' as const, amount, pocketId: pocket.id };
      navigation.navigate('CashBarcodeGeneration', params);
    },
  };
}
