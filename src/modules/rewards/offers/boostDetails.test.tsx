/*
 * Renders both boost components inside a Text and compares the text that comes out, struck-through
 * value included. Each table mixes boosts that apply with cases that fall back to the plain
 * details.
 */
import { screen } from '@testing-library/react-native';
import { Text } from 'vantu-ui/atoms/Text';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import type { RewardOffer } from '@/domain/rewards/endpoints';
import { BoostDetails, KardBoostDetails } from './boostDetails';

/**
 * The cast lets a row name only the fields that matter to it.
 */
const kard = (more: Partial<RewardOffer>) =>
  ({ offer_details: 'Cash back', reward_type: 'PERCENT', ...more }) as RewardOffer;
const boostOf = (multiplier: number, active = true) => ({ campaign_id: 'b', active, multiplier });

// A percent reward is a fraction here: 0.05 times 1.5 is 0.075, shown as 7.5%. The last two rows
// fall back for one reason each, an inactive boost and a missing amount.
test.each([
  [kard({ user_reward_amount: 0.05 }), boostOf(2), '5% 10% back'],
  [kard({ user_reward_amount: 0.05 }), boostOf(1.5), '5% 7.5% back'],
  [kard({ user_reward_amount: 10, reward_type: 'AMOUNT' }), boostOf(2), '$10 $20 back'],
  [kard({ user_reward_amount: 0.05 }), boostOf(2, false), 'Cash back'],
  [kard({}), boostOf(2), 'Cash back'],
])('an offer of a shop under a boost (%#)', async (offer, globalBoost, text) => {
  await renderInKit(
    <Text testID="text">
      <KardBoostDetails offer={offer} globalBoost={globalBoost} />
    </Text>,
  );
  expect(screen.getByTestId('text')).toHaveTextContent(text);
});

// The amount is already a percent here. In floating point 3 times 1.1 is slightly more than 3.3,
// so the first row also checks the rounding.
test.each([
  [3, 1.1, true, '3% 3.3% back'],
  [3, 2, true, '3% 6% back'],
  [3, 2, false, 'Cash back'],
])('a campaign of %d percent, times %d, running: %s', async (amount, multiplier, active, text) => {
  const offer = {
    details: 'Cash back',
    payout_details: { amount },
    boost_metadata: { active, multiplier },
  };
  await renderInKit(
    <Text testID="text">
      <BoostDetails offer={offer} />
    </Text>,
  );
  expect(screen.getByTestId('text')).toHaveTextContent(text);
});
