import { Box } from 'vantu-ui/atoms/Box';
import { Spacer } from 'vantu-ui/atoms/Spacer';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { ANEW } from '@/components/paySheet/useFreshReading';
import { usePaySheetHandler } from '@/components/paySheet/usePaySheetHandler';
import { LayoutTabBarPaddingBox } from '@/components/tabBar';
import { HALDEN_CREDIT_CARD_ACCOUNT_CACHE_TAG } from '@/core/api/constants/haldenConstants';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import { invalidateTags } from '@/core/api/invalidateTags';
import { useRefetchOrDelay } from '@/core/hooks/useRefetchOrDelay';
import { LoadedContent } from '@/core/layout/LoadedContent';
import { useScreenFocusTimer } from '@/core/monitoring/useScreenFocusTimer';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CreditCardAccount } from '@/domain/creditCard/endpoints';
import {
  useCreditCardAccount,
  useCreditCardAccountId,
} from '@/domain/creditCard/useCreditCardAccount';
import { useSpendingInsightsFTUXControl } from '@/domain/creditCard/useSpendingInsightsFTUXControl';
import { useOpenCreditCardTransaction } from '../activity/useOpenCreditCardTransaction';
import { PaySheet } from '../payment/PaySheet';
import { selectShouldOpenPaySheet } from '../payment/paySheetSlice';
import { CreditCardTracker } from '../tracker/CreditCardTracker';
import { ActivitySnapshotSection } from './ActivitySnapshotSection';
import { CreditCardBalanceCard } from './CreditCardBalanceCard';
import { CreditCardHomeSkeleton } from './CreditCardHomeSkeleton';
import { CreditCardSpendingInsightsCard } from './CreditCardSpendingInsightsCard';
import './strings';

const TEST_ID = 'credit-card-balance';

/** What a card holder owes, what is due, and what went over the card. */
export function CreditCardHomeScreen() {
  const query = useCreditCardAccount(ANEW);
  // A link leads here also without a card.
  const hasCard = useCreditCardAccountId() !== undefined;
  const { paySheetRef, openPaySheet } = usePaySheetHandler(
    useAppSelector(selectShouldOpenPaySheet),
  );
  useScreenFocusTimer('CreditCardHome');
  return (
    <ScrollLayout
      withoutGutter
      product="CreditCard"
      enableRefresh
      onRefresh={useRefetchCreditCardHome()}
      testID={`${TEST_ID}-scroll-layout`}
    >
      {hasCard ? (
        <LoadedContent
          query={query}
          failedTitle={templateTs1('creditCardHomeLoadFailed')}
          outdatedText={templateTs1('creditCardHomeOutdated')}
          skeleton={<CreditCardHomeSkeleton />}
          testID={TEST_ID}
        >
          {({ account }) => <Sections account={account} openPaySheet={openPaySheet} />}
        </LoadedContent>
      ) : (
        <NoCard />
      )}
      <Spacer vertical="m" />
      <LayoutTabBarPaddingBox />
      <PaySheet actionSheetRef={paySheetRef} />
    </ScrollLayout>
  );
}

const NoCard = () => (
  <Box paddingHorizontal="gutter">
    <ListMessage
      title={templateTs1('creditCardHomeNoCardTitle')}
      text={templateTs1('creditCardHomeNoCardText')}
      testID={`${TEST_ID}-no-card`}
    />
  </Box>
);

type SectionsProps = { account: CreditCardAccount; openPaySheet: () => void };

function Sections({ account, openPaySheet }: SectionsProps) {
  const { can_set_up_autopay, can_view_spend_insights } = account.user_features ?? {};
  const { isFirstTime } = useSpendingInsightsFTUXControl();
  const openBalance = useOpenRoute('CreditCardStack', { screen: 'CreditCardBalanceDetails' });
  const openAll = useOpenRoute('CreditCardStack', { screen: 'CreditCardActivity' });
  const openInsights = useOpenRoute('CreditCardStack', {
    screen: isFirstTime ? 'CreditCardSpendingInsightsFTUX' : 'CreditCardSpendingInsights',
  });
  const openAutopay = useOpenRoute('CreditCardSettingsStack', {
    screen: 'CreditCardAutopaySettings',
  });
  return (
    <>
      <CreditCardTracker />
      <CreditCardBalanceCard
        account={account}
        onPress={openBalance}
        onAutopayLinkPress={
          account.is_autopay_enrolled || can_set_up_autopay ? openAutopay : undefined
        }
        onPayPress={openPaySheet}
        testID={`${TEST_ID}-card`}
      />
      {can_view_spend_insights ? (
        <CreditCardSpendingInsightsCard
          onPress={openInsights}
          testID={`${TEST_ID}-spending-insights`}
        />
      ) : null}
      <ActivitySnapshotSection
        onTransactionPress={useOpenCreditCardTransaction()}
        showAll={openAll}
        testID={`${TEST_ID}-activity`}
      />
    </>
  );
}

/** Reads anew whatever the card's home shows of the account, and ends when all of it is there. */
function useRefetchCreditCardHome() {
  const dispatch = useAppDispatch();
  return useRefetchOrDelay(async () => {
    invalidateTags(dispatch, [HALDEN_CREDIT_CARD_ACCOUNT_CACHE_TAG]);
    await Promise.all(dispatch(vantuHaldenApi.util.getRunningQueriesThunk()));
  });
}
