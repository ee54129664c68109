type Check = {
  /** Dollars. */
  transferAmount: number;
  currentTransferLimit: number;
  frontCheckImg?: string;
  backCheckImg?: string;
  toAccountId?: string;
};

export const isRDCAmountValid = (amount: number, limit: number): boolean =>
  amount > 0 && amount <= limit;

/** Whether a check is complete and may be deposited now; above the limit also why it mayn't. */
export function runRDCTransferRules({
  errorText,
  transferAmount,
  currentTransferLimit,
  frontCheckImg,
  backCheckImg,
  toAccountId,
}: Check & { errorText?: string }) {
  return {
    allow:
      isRDCAmountValid(transferAmount, currentTransferLimit) &&
      [frontCheckImg, backCheckImg, toAccountId].every(Boolean),
    limitErrorText: transferAmount > currentTransferLimit ? errorText : undefined,
  };
}
