import { addStrings } from '@/core/strings/stringTable';
import '../texts/strings';

addStrings({
  transferRuleExceedsFundsErrorText: 'That’s more than this account holds. Try a smaller amount.',
  transferRuleExceedsFundsWithFeeErrorText:
    'With the ${feeAmount} fee, that’s more than this account holds.',
  transferRuleWayClosedErrorText:
    'You can’t move money between these accounts right now. Choose another one.',
  transferACHLimitErrorText: 'You can move up to ${amount} by bank transfer at a time.',
  transferSendLimitErrorText: 'You can send up to ${amountRemaining} right now.',
  transferDebitAFTMinimumLimitNotMetErrorText:
    'Add at least ${minimumTransactionAmountLimit} from a debit card.',
  wirelessAddMoneyErrorText: 'Add ${additionalAmount} more to pay for your phone plan.',
  vantuToVantuDailyLimitErrorText:
    'You can send money ${count} times a day. Please try again tomorrow.',

  mailACheckInsufficientFundsText: 'That’s more than this account holds. Try a smaller amount.',

  // Cash at a store
  cashWithdrawScreenInsufficientFundsText: 'That’s more than you can take out right now.',
  cashWithdrawScreenOverMaxLimitText: 'You can take out up to ${maxAmount} at a time.',
  cashWithdrawScreenUnderMinLimitText: 'Take out at least ${minAmount}.',
  cashWithdrawDailyLimitExceedError: 'You can take out ${dailyLimitFormatted} more today.',
  cashWithdrawWeeklyLimitExceedError: 'You can take out ${weeklyLimitFormatted} more this week.',
  cashDepositDailyLimitExceedError: 'You can add ${amountRemaining} more in cash today.',
  cashDepositTransactionLimitReachedError:
    'You can add up to ${transactionMaxLimit} in cash at a time.',
  depositCashWeeklyLimitExceedError: 'You can add ${weeklyLimitFormatted} more in cash this week.',

  // Money sent abroad
  globalTransferVelocityLimitDefaultError:
    'You’ve sent money abroad as often as you can for now. Please try again later.',
  globalTransferSendTransferAmountInvalidErrorText: 'Enter an amount to send.',
  globalTransferReceiveTransferAmountInvalidErrorText: 'Enter an amount to be received.',
  globalTransferInsufficientBalanceErrorText:
    'Your account doesn’t hold enough for this amount and its fee.',
  globalTransferThirtyDaySendLimitErrorText:
    'You can send ${amountRemaining} more abroad within 30 days.',
  globalTransferTwentyFourHourSendLimitErrorText:
    'You can send ${amountRemaining} more abroad within 24 hours.',
});
