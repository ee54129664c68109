/*
 * Shows the cash back of one payment as a card, and under it, for some customers, a note with a
 * link to the debit rewards offer. The payment's details page supplies the amount and the link's
 * action, while the store tells what kind of customer this is. The card, its savings line and the
 * note each have a condition of their own, and without cash back none of them is drawn.
 */
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text } from 'vantu-ui/atoms/Text';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { BigCell } from 'vantu-ui/molecules/cells/baseCells';
import {
  selectIsBankingActiveUser,
  selectIsWalletOnlyUser,
} from '@/core/enrollments/enrollmentSelectors';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { selectProfileUserPreferredNameDisplay } from '@/core/profile/profileSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectDefaultSavingsPockets } from '@/domain/banking/pockets/savingsSelectors';
import { WalletActivityTransactionIcon } from './WalletActivityTransactionIcon';
import './strings';

interface WalletCashBackCardProps {
  /** Dollars. */
  cashback: number;
  /**
   * Cash back that is pending is set in italics and doesn't yet claim to be in savings.
   */
  isPending: boolean;
  /** Absent for customers who can't open an account. */
  onPressDebitRewardsLink?: () => void;
}

/** What a payment gave back, and where more of that comes from. */
export function WalletCashBackCard(props: WalletCashBackCardProps) {
  const { cashback, isPending, onPressDebitRewardsLink } = props;
  const isWalletOnly = useAppSelector(selectIsWalletOnlyUser);
  // Both are needed: a customer who has only the wallet, and an action for the link to run. The
  // card's bottom margin depends on this too, being smaller when the note follows and brings a
  // larger one.
  const hasNote = isWalletOnly && onPressDebitRewardsLink !== undefined;
  // Has to stay above the early return, as hooks must run in the same order on every render, even
  // when the amount goes from 0 to something.
  const savingsOf = useSavingsOwner();
  // Covers 0, which is what the details page passes for a payment that has no cashback field.
  if (!cashback) return null;
  return (
    <>
      <Card marginBottom={hasNote ? 's' : 'm'} testID="wallet-cash-back-card">
        <BigCell
          LeftmostColumn={
            <WalletActivityTransactionIcon
              category="TamloCashback"
              variant={isPending ? 'pending' : 'posted'}
              testID="wallet-cash-back"
            />
          }
          leftColumnPrimaryLabel={templateTs1('tamloWalletCashBackCellLeftPrimaryLabel')}
          leftColumnSecondaryLabel={templateTs1('tamloWalletCashBackCellLeftSecondaryLabel')}
          leftColumnTertiaryLabel={
            savingsOf && !isPending
              ? templateTs1('tamloWalletCashBackCellLeftTertiaryLabel', { name: savingsOf })
              : undefined
          }
          rightColumnPrimaryLabel={safeToCurrencyFormat({ value: cashback })}
          italicized={isPending}
          chevron={false}
          testID="wallet-cash-back-card-cell"
        />
      </Card>
      {hasNote ? (
        <Text
          variant="title-xs-regular"
          color="contentSecondary"
          marginHorizontal="s"
          marginBottom="l"
          testID="wallet-cash-back-text"
        >
          {templateTs1('tamloWalletCashBackNoteText')}{' '}
          <InlineLink
            accessibilityRole="link"
            underline={false}
            onPress={onPressDebitRewardsLink}
            analytics={['WalletCashBackTransactionDebitRewardsLink']}
            testID="wallet-cash-back-text-debit-rewards"
          >
            {templateTs1('tamloWalletCashBackNoteLink')}
          </InlineLink>
          {templateTs1('dot')}
        </Text>
      ) : null}
    </>
  );
}

/** Whose savings cash back goes to; nothing for customers who have none. */
function useSavingsOwner(): string | undefined {
  // The selectors all run before anything is decided, because a hook can't be called
  // conditionally.
  const hasChecking = useAppSelector(selectIsBankingActiveUser);
  // The inner hook reads the user id first, and the id then yields the selector for that user's
  // pockets.
  const savings = useAppSelector(selectDefaultSavingsPockets(useAppSelector(selectUserId)));
  const name = useAppSelector(selectProfileUserPreferredNameDisplay);
  // Takes active banking and at least one default savings pocket; how many there are makes no
  // difference. If the name itself is missing, the caller leaves out the savings line as well.
  return hasChecking && savings.length > 0 ? name : undefined;
}
