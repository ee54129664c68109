/*
 * Shows what is owed on a cash advance above the list of its transactions, inside one scroll
 * layout. The account, the list and the repay and refresh callbacks come from useAdvanceActivity,
 * so the screen holds no data of its own. Pulling down runs refresh, reaching the end asks for the
 * next page, and a button in the navigation header opens the program details sheet.
 */
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { useScrollLayoutOnEndReached } from 'vantu-ui/templates/useScrollLayoutOnEndReached';
import { CashAdvanceProgramDetailsSheet } from '@/components/cashAdvance/CashAdvanceProgramDetailsSheet';
import { createNavigationInfoButton } from '@/core/header/headerButtons';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import { AdvanceBalanceCard } from './AdvanceBalanceCard';
import { CashAdvanceTransactionList } from './CashAdvanceTransactionList';
import { useAdvanceActivity } from './useAdvanceActivity';
import '../strings';

const TEST_ID = 'cash-advance-activity';

export function CashAdvanceActivityScreen() {
  const navigation = useNavigation();
  const { account, list, repay, refresh } = useAdvanceActivity();
  const { actionSheetRef, openSheet } = useSheet();
  // A failure takes over the screen only while no account is known. With hasFailed and isKnown
  // both true, the balance card stays up instead of the error card.
  const hasFailed = account.hasFailed && !account.isKnown;
  const scrollHandler = useScrollLayoutOnEndReached({
    // fetchNextPage is undefined when there is no further page or a fetch is still running, so the
    // optional call does nothing then.
    onEndReached: () => void list.fetchNextPage?.(),
    bottomPadding: 'xxl',
  });
  // A layout effect runs before the frame is painted, so the button doesn't pop in after the rest
  // of the screen.
  useLayoutEffect(() => {
    const headerRight = createNavigationInfoButton({
      onPress: openSheet,
      analytics: ['CashAdvanceActivityNavInfoButton'],
    });
    navigation.setOptions({ headerRight });
  }, [navigation, openSheet]);

  return (
    <ScrollLayout
      enableRefresh
      onRefresh={refresh}
      scrollHandler={scrollHandler}
      product="Cash"
      testID={`${TEST_ID}-screen`}
    >
      {hasFailed ? (
        <LoadFailedCard
          title={templateTs1('cashAdvanceLoadFailedTitle')}
          testID={`${TEST_ID}-load-failed`}
        />
      ) : (
        <AdvanceBalanceCard account={account} onRepay={repay} />
      )}
      {account.cashAdvanceAccountId && !hasFailed ? (
        <CashAdvanceTransactionList
          accountId={account.cashAdvanceAccountId}
          list={list}
          testID={`${TEST_ID}-list`}
        />
      ) : null}
      <CashAdvanceProgramDetailsSheet
        actionSheetRef={actionSheetRef}
        cashAdvanceRequestFeePercentage={account.cashAdvanceRequestFeePercentage}
        testID={`${TEST_ID}-details`}
      />
    </ScrollLayout>
  );
}
