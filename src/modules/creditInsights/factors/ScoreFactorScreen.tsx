/*
 * Builds the five factor screens from one component that differs by its factor. The screen asks
 * for the factor and for its report lines at the same time, and shows the lines once the factor is
 * there. Tradelines then sorts the lines into new, other and closed ones, and Lines picks the cell
 * that suits the factor. The same Tradelines without data serves as the loading state, so its
 * titles are already in place.
 */
import { type RouteProp, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { Box } from 'vantu-ui/atoms/Box';
import { Skeleton } from 'vantu-ui/atoms/Skeleton';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { positionKey } from 'vantu-ui/utils/positionKey';
import type { Reading } from '@/core/api/reading';
import { Loaded } from '@/core/layout/Loaded';
import { templateTs1 } from '@/core/strings/templateTs1';
import type {
  ScoreFactorSlug,
  Tradeline,
  TradelinesReply,
} from '@/domain/creditInsights/endpoints';
import type { ScoreFactorRouteName } from '@/domain/creditInsights/scoreFactorRoutes';
import { TradelineFooter } from '../report/TradelineFooter';
import {
  CreditCheckDetails,
  CreditLineDetail,
  TradelineMissing,
  TradelineSkeleton,
} from '../report/tradelineCells';
import type { CreditInsightsRoutes } from '../routes';
import { CreditScoreFactorDetailsHeader } from './CreditScoreFactorDetailsHeader';
import { CreditScoreFactorsBanner } from './CreditScoreFactorsBanner';
import { useScoreFactor, useTradelines } from './useScoreFactor';
import '../strings';

type Props = { route: RouteProp<CreditInsightsRoutes, ScoreFactorRouteName> };

/** One factor of the score: how it stands, and the lines of the credit report behind it. */
const ScoreFactorScreen = ({ factor, route }: Props & { factor: ScoreFactorSlug }) => {
  // The screen can be opened without parameters; the item is then undefined and no account is
  // marked as new.
  const { scoreFactorItem, showNewAccount = false } = route.params ?? {};
  // Asked for beside the factor, not after it.
  const report = useTradelines(factor);
  // The item may be missing even after a successful load; the header is then left out and the
  // report is still shown.
  return (
    <ScrollLayout testID={`${factor}-screen`}>
      <Loaded
        query={useScoreFactor(factor, scoreFactorItem)}
        skeleton={
          <Skeleton height={220} marginTop="m" borderRadius={16} testID="score-factor-skeleton" />
        }
        failedTitle={templateTs1('scoreFactorLoadFailed')}
        failedTestID="score-factor-load-failed"
      >
        {({ item, ranges }) => (
          <>
            {item ? (
              <CreditScoreFactorDetailsHeader scoreFactorItem={item} ranges={ranges} />
            ) : null}
            <Report query={report} factor={factor} showNewAccount={showNewAccount} />
            {factor === 'payment-history' ? (
              <Box marginTop="l">
                <CreditScoreFactorsBanner />
              </Box>
            ) : null}
            <TradelineFooter />
          </>
        )}
      </Loaded>
    </ScrollLayout>
  );
};

type ReportProps = { factor: ScoreFactorSlug; showNewAccount: boolean };

/**
 * Has its own Loaded, so lines that fail to load leave the header above them standing.
 */
const Report = ({ query, ...props }: ReportProps & { query: Reading<TradelinesReply> }) => (
  <Loaded
    query={query}
    skeleton={<Tradelines {...props} />}
    failedTitle={templateTs1('tradelinesLoadFailed')}
    failedTestID="tradelines-load-failed"
  >
    {({ tradelines }) => <Tradelines {...props} tradelines={tradelines} />}
  </Loaded>
);

type TradelinesProps = ReportProps & {
  /** Absent while they load. */
  tradelines?: Tradeline[];
};

/**
 * Undefined and empty lines mean different things here: undefined shows the skeleton, while an
 * empty list shows the notice that there are none.
 */
function Tradelines({ factor, showNewAccount, tradelines }: TradelinesProps) {
  const { navigate } = useNavigation<NativeStackNavigationProp<CreditInsightsRoutes>>();
  // Needs both the route's flag and the line's own mark; without the flag, new lines stay among
  // the others.
  const isNew = (line: Tradeline) => showNewAccount && line.is_new === true;
  // Of closed accounts only how they were paid is of interest, on a page of their own.
  const hasOwnPage = ({ is_closed }: Tradeline) => factor === 'payment-history' && is_closed;
  // Closed accounts are taken out first, so a closed line that is also new counts as closed. Take
  // payment history with the flag set and five lines, two closed and one of the open ones new: the
  // new section gets one line, the main list two, and the closed card shows 2. For any other
  // factor the closed ones stay in the lists.
  const closedAccounts = tradelines?.filter(hasOwnPage) ?? [];
  // Stays undefined while loading instead of becoming an empty list, because the skeleton and the
  // notice below depend on that difference.
  const open = tradelines?.filter((line) => !hasOwnPage(line));
  const newOnes = open?.filter(isNew) ?? [];
  const others = open?.filter((line) => !isNew(line));
  // The notice looks at open and not at others, so it doesn't appear when all the open lines are
  // new and already stand above.
  return (
    <>
      {newOnes.length > 0 ? (
        <>
          <CreditScoreFactorsTitle
            title={templateTs1('tradelinesNewTitle')}
            testID="tradelines-new"
          />
          <Lines factor={factor} lines={newOnes} />
        </>
      ) : null}
      <CreditScoreFactorsTitle
        title={
          factor === 'credit-checks'
            ? templateTs1('tradelinesChecksTitle')
            : templateTs1('tradelinesAccountsTitle')
        }
        testID="tradelines"
      />
      {others ? null : <TradelineSkeleton />}
      {open?.length === 0 ? <TradelineMissing /> : null}
      <Lines factor={factor} lines={others ?? []} />
      {closedAccounts.length > 0 ? (
        <Card marginTop="s" testID="closed-accounts-card">
          <SmallCell
            leftColumnPrimaryLabel={templateTs1('closedAccounts')}
            rightColumnPrimaryLabel={String(closedAccounts.length)}
            onPress={() => navigate('CreditScoreClosedAccounts', { closedAccounts })}
            accessibilityRole="button"
            analytics={['CreditScoreClosedAccounts']}
            testID="closed-accounts-cell"
          />
        </Card>
      ) : null}
    </>
  );
}

/**
 * Has no entry for credit age and credit checks, which Lines handles before it looks here.
 */
const LINE_TYPES = {
  'payment-history': 'paymentHistory',
  'credit-usage': 'creditUsage',
  'available-credit': 'availableCredit',
} as const;

const Lines = ({ factor, lines }: { factor: ScoreFactorSlug; lines: Tradeline[] }) =>
  lines.map((line, index) => {
    // Keys go by position, so a row is tied to its place in the list and not to a certain account.
    const key = positionKey('tradeline', index);
    // These two share a cell, with the icon shown for credit age alone. The early return also
    // narrows the factor to the keys of LINE_TYPES, so a new slug fails to compile at the lookup
    // until it is given a cell.
    if (factor === 'credit-age' || factor === 'credit-checks') {
      const isAge = factor === 'credit-age';
      return (
        <CreditCheckDetails
          key={key}
          creditCheckData={line}
          variant={isAge ? 'creditAge' : 'creditChecks'}
          showIcon={isAge}
        />
      );
    }
    return <CreditLineDetail key={key} account={line} lineType={LINE_TYPES[factor]} />;
  });

const CreditScoreFactorsTitle = ({ title, testID }: { title: string; testID: string }) => (
  <SectionTitle size="big" title={title} marginTop="huge" testID={testID} />
);

/**
 * Called once for each factor when the module loads, which gives each screen a lasting identity.
 * Called during a render it would make a new component each time, and React would remount the
 * screen and lose its state.
 */
const screenOf = (factor: ScoreFactorSlug) => (props: Props) => (
  <ScoreFactorScreen {...props} factor={factor} />
);

export const CreditScorePaymentHistoryScreen = screenOf('payment-history');
export const CreditScoreCreditUsageScreen = screenOf('credit-usage');
export const CreditScoreCreditAgeScreen = screenOf('credit-age');
export const CreditScoreCreditChecksScreen = screenOf('credit-checks');
export const CreditScoreAvailableCreditScreen = screenOf('available-credit');
