import { addStrings } from '@/core/strings/stringTable';
import '../texts/strings';

addStrings({
  transferRuleExceedsFundsErrorText: 'That’s more than this account holds. Try a smaller amount.',
  transferRuleExceedsFundsWithFeeErrorText:
    'With the ${feeAmount} fee, that’s more than this account holds.',
  transferRuleWayClosedErrorText:
    'You can’t move money between these accounts right now. Choose another one.',
  transferACHLimitErrorText: 'You can move up to ${amount} by bank transfer at a time.',
  transferSendLimitErrorText: 'You have ${amountRemaining} left of your sending limit.',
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
  cashWithdrawDailyLimitExceedError:
    'You have ${dailyLimitFormatted} left of today’s withdrawal limit.',
  cashWithdrawWeeklyLimitExceedError:
    'You have ${weeklyLimitFormatted} left of this week’s withdrawal limit.',
  cashDepositDailyLimitExceedError: 'You have ${amountRemaining} left of today’s deposit limit.',
  cashDepositTransactionLimitReachedError:
    'You can add up to ${transactionMaxLimit} in cash at a time.',
  depositCashWeeklyLimitExceedError:
    'You have ${weeklyLimitFormatted} left of this week’s deposit limit.',

  // Money sent abroad
  globalTransferVelocityLimitDefaultError:
    'You’ve sent money abroad as often as you can for now. Please try again later.',
  globalTransferSendTransferAmountInvalidErrorText: 'Enter an amount to send.',
  globalTransferReceiveTransferAmountInvalidErrorText: 'Enter an amount to be received.',
  globalTransferInsufficientBalanceErrorText:
    'Your account doesn’t hold enough for this amount and its fee.',
  globalTransferThirtyDaySendLimitErrorText:
    'You have ${amountRemaining} left of your 30-day limit for sending abroad.',
  globalTransferTwentyFourHourSendLimitErrorText:
    'You have ${amountRemaining} left of your 24-hour limit for sending abroad.',
});
