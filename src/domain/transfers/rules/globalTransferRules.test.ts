/*
 * Runs the velocity and the estimate rules through their public functions and compares whole
 * results, so the order of the checks, the texts and the display flag are all covered.
 */
import {
  runGlobalTransferCurrencyAmountRules,
  runGlobalTransferVelocityRules,
} from './globalTransferRules';

/**
 * A count left out stays undefined, which the rules let pass; `limits()` is therefore allowed,
 * though passing no limits at all is refused.
 */
const limits = (month?: number, day?: number) => ({
  thirty_day: { velocity_limit: { remaining: month, description: 'Not this month' } },
  twenty_four_hour: { velocity_limit: { remaining: day, description: 'Not today' } },
});
/**
 * `toEqual` ignores undefined properties, so a refusal without an error type matches whether or
 * not the result has the key.
 */
const refused = (reason: string, display: boolean, transferRuleErrorType?: string) => ({
  allow: false,
  reason,
  display,
  transferRuleErrorType,
});

test.each([
  [undefined, refused('Limit must be set', false)],
  [limits(0, 0), refused('Not this month', true, 'LIMIT_REACHED')],
  [limits(1, 0), refused('Not today', true, 'LIMIT_REACHED')],
  [limits(), { allow: true }],
])('transfers left by %j', (left, expected) => {
  expect(runGlobalTransferVelocityRules(left)).toEqual(expected);
});

/**
 * Written out in full, so a change to the customer's text fails these rows.
 */
const TOO_MUCH = 'Your account doesn’t hold enough for this amount and its fee.';

test.each([
  [100, 20, 5, { allow: true }],
  [100, 20, 4.99, refused(TOO_MUCH, true, 'GLOBAL_TRANSFER_SEND_AMOUNT_INVALID')],
  [0, 20, -5, refused(TOO_MUCH, false, 'GLOBAL_TRANSFER_SEND_AMOUNT_INVALID')],
  [
    0,
    0,
    5,
    refused(
      'INVALID_ESTIMATED_EXCHANGE_RATE',
      false,
      'GLOBAL_TRANSFER_INVALID_ESTIMATED_EXCHANGE_RATE',
    ),
  ],
])(
  '%d at a rate of %d from a balance of %d',
  (transferAmount, estimatedExchangeRate, availableBalance, expected) => {
    expect(
      runGlobalTransferCurrencyAmountRules({
        transferAmount,
        estimatedExchangeRate,
        availableBalance,
      }),
    ).toEqual(expected);
  },
);
