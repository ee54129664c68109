/*
 * Shows a pocket's balance card: a progress ring where there is a goal amount, otherwise a picture
 * with the plain amount, then the interest rate, the members of a shared pocket and the buttons
 * that move money. Everything is derived from the one pocket passed down, and nothing is kept in
 * state here. Both forms of the balance ask useChangeGoal whether to offer a link to the goal
 * screen, and the interest line decides for itself between a text, a link and nothing. The
 * skeleton at the end stands in for the card while the pocket loads.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Link } from 'vantu-ui/atoms/Link';
import { Skeleton } from 'vantu-ui/atoms/Skeleton';
import { Text } from 'vantu-ui/atoms/Text';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { getIconColorFromId } from '@/components/accountIcons/GoalIcon';
import { MoneyMovementButtons } from '@/components/moneyButtons/MoneyMovementButtons';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { type BankingPocket, OwnerRelation } from '@/domain/banking/endpoints';
import {
  getPocketInterestRate,
  getPocketSplitInterestRate,
  toAPYWithLabel,
} from '@/domain/banking/pockets/pocketInterest';
import { isUserGeneratedPocket } from '@/domain/banking/pockets/pocketRules';
import { PocketPicture } from '../PocketPicture';
import { useSavePocketNavigation } from '../useSavePocketNavigation';
import { GoalBadge } from './GoalBadge';
import { MembersDisplay } from './MembersDisplay';
import { ProgressRing } from './ProgressRing';
import '../strings';

/** What a pocket holds, for a goal as a share of it, and the ways to move it. */
export function PocketBalance({ pocket }: { pocket: BankingPocket }) {
  // A pocket without a goal amount counts as having a goal of 0 and gets PlainBalance. The check
  // for more than 0 also keeps GoalProgress from dividing by zero.
  const { pocket_id, available_balance: balance, goal_amount: goal = 0, type, members } = pocket;
  return (
    <Card marginTop="s" testID="save-pocket-balance">
      <Box alignItems="center" gap="m" paddingVertical="m">
        {goal > 0 ? <GoalProgress pocket={pocket} goal={goal} /> : <PlainBalance pocket={pocket} />}
        <InterestRate pocket={pocket} />
        {members.length > 1 ? <MembersDisplay pocketId={pocket_id} /> : null}
      </Box>
      <MoneyMovementButtons
        balance={balance}
        accountId={pocket_id}
        pocketType={type}
        isLoading={false}
        moveButtonColor="productSavings"
        moveButtonVariant="secondary"
        paddingHorizontal="none"
        paddingBottom="xs"
      />
    </Card>
  );
}

/**
 * Turns balance and goal into the share and the texts that ProgressRing shows. A balance of 250
 * towards 1000 gives a progress of 0.25 and 750 left; 1200 gives 1.2, which is not capped, and the
 * text for a goal reached. A balance below zero keeps the ring at 0, while the amount left grows
 * beyond the goal.
 */
function GoalProgress({ pocket, goal }: { pocket: BankingPocket; goal: number }) {
  const { available_balance: balance, pocket_icon_config: icon } = pocket;
  const left = goal - balance;
  // Undefined for who may not change the goal; linkText is then undefined as well, and the ring
  // leaves its link out.
  const changeGoal = useChangeGoal(pocket);
  return (
    <ProgressRing
      progress={Math.max(balance / goal, 0)}
      progressColorKey={getIconColorFromId(icon?.color)}
      badge={<GoalBadge pocket={pocket} />}
      primaryText={toCurrencyFormat(balance)}
      secondaryText={templateTs1('savePocketOfGoal', { goalAmount: toCurrencyFormat(goal) })}
      tertiaryText={
        left > 0
          ? templateTs1('savePocketLeftToGoal', { amount: toCurrencyFormat(left) })
          : templateTs1('savePocketGoalReached')
      }
      linkText={changeGoal && templateTs1('savePocketChangeGoal')}
      onLinkPress={changeGoal}
      testID="save-pocket-progress"
    />
  );
}

/**
 * Uses the same handler as the ring, but words the link as setting a goal, since there is no
 * amount to change yet.
 */
function PlainBalance({ pocket }: { pocket: BankingPocket }) {
  const changeGoal = useChangeGoal(pocket);
  return (
    <>
      <PocketPicture pocket={pocket} />
      <Text variant="title-xxl-bold" testID="save-pocket-balance-amount">
        {toCurrencyFormat(pocket.available_balance)}
      </Text>
      {changeGoal ? (
        <Link
          label={templateTs1('savePocketSetGoalAmount')}
          variant="title-xs-medium"
          onPress={changeGoal}
          product="Savings"
          analytics={['SavePocketSetGoalAmount']}
          testID="save-pocket-set-goal"
        />
      ) : null}
    </>
  );
}

/** Only who made a goal can change how much it takes. */
function useChangeGoal(pocket: BankingPocket) {
  // Has to come before the early return, because React needs the same hooks in the same order on
  // every render.
  const { navigate } = useSavePocketNavigation();
  const { pocket_id: pocketId, context_user_relation } = pocket;
  // Both conditions count: a pocket that is not user generated gets no handler even for its owner,
  // and neither does a member who is not the owner. Callers take undefined as the sign to hide the
  // link.
  if (!isUserGeneratedPocket(pocket) || context_user_relation !== OwnerRelation.Owner) return;
  return () => navigate('SavePocketSetGoal', { pocketId });
}

/** Leads to how it is reckoned where not the whole balance earns the same. */
function InterestRate({ pocket }: { pocket: BankingPocket }) {
  const { navigate } = useSavePocketNavigation();
  const rate = getPocketInterestRate(pocket);
  // Only a missing rate hides the line; a rate of 0 is still shown.
  if (rate === undefined) return null;
  if (getPocketSplitInterestRate(pocket) === undefined) {
    return (
      <Text variant="title-xs-medium" color="contentSecondary">
        {toAPYWithLabel(rate)}
      </Text>
    );
  }
  return (
    <Link
      label={templateTs1('savePocketSplitApyLink', { apy: toAPYWithLabel(rate) })}
      variant="title-xs-medium"
      onPress={() => navigate('AboutSplitApy', { pocketId: pocket.pocket_id })}
      product="Savings"
      analytics={['SavePocketSplitApy']}
      testID="save-pocket-split-apy"
    />
  );
}

/**
 * Mirrors the card's spacing so that little moves when the pocket arrives. The circle of 236
 * matches the usual DIAMETER in ProgressRing, and its radius is half of that; the numbers are not
 * shared, so they have to be changed together.
 */
export const PocketBalanceSkeleton = () => (
  <Card marginTop="s" testID="save-pocket-skeleton">
    <Box alignItems="center" gap="m" paddingVertical="m">
      <Skeleton width={236} height={236} borderRadius={118} />
      <Skeleton width={90} height={16} borderRadius={4} />
      <Skeleton width="100%" height={44} borderRadius={22} />
    </Box>
  </Card>
);
