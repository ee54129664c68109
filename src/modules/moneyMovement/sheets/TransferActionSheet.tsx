/*
 * Runs the transfer sheet as a small stack of pages over one shared state. TransferActionSheet
 * keeps the pages opened after the first, looks up the component for the current one and wraps it
 * in the context through which pages read the transfer and turn to one another. Each turn passes
 * through one function that changes the stack, reports the page and moves the focus. Headings come
 * from sheetTitle, by page name and direction. Dismissing the sheet empties the stack.
 */
import { type Ref, useState } from 'react';
import { focusHeading } from 'vantu-ui/accessibility/focusHeading';
import { useThemedWindowDimensions } from 'vantu-ui/hooks/useThemedWindowDimensions';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import {
  DEFAULT_ACTION_SHEET_HEIGHT,
  MIN_ACTION_SHEET_HEIGHT,
} from '@/components/keypad/amountSheets';
import { useRouteNameForAnalytics } from '@/core/analytics/AnalyticsProvider';
import { analyticsNameForRoute } from '@/core/analytics/analyticsNameForRoute';
import { useAnalyticsBottomSheetRoute } from '@/core/analytics/useAnalyticsBottomSheetRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isInstantTransfer } from '@/domain/transfers/accounts/transferTypes';
import { getAccountSelectorSheetTitle } from '@/domain/transfers/texts/resultTexts';
import * as goalPages from '../goalTransfer/GoalTransferSheets';
import {
  RecurringTransferDateSelectorSheet,
  RecurringTransferDetailsSheet,
  RecurringTransferFrequencySheet,
} from '../recurring/RecurringTransferSheets';
import { OtherTransferOptionsSheet } from './OtherTransferOptionsSheet';
import {
  TransferDestinationSelectorSheet,
  TransferSourceSelectorSheet,
} from './PocketSelectorSheets';
import { TransferAccountSelectorSheet } from './TransferAccountSelectorSheet';
import { type SheetPage, type TransferSheet, TransferSheetContext } from './TransferSheetContext';
import { TransferSpeedSelectorSheet } from './TransferSpeedSelectorSheet';
import '../strings';
import './strings';

interface TransferActionSheetProps {
  actionSheetRef: Ref<SheetHandle>;
  /** The page it opens at. */
  firstPage: SheetPage;
  sheet: TransferSheet;
}

/**
 * Pages are looked up by name, so a key here must equal the name in SheetPage. The goal pages join
 * under their export names; as they are spread last, one with the same name as a page above would
 * replace it.
 */
const PAGES = {
  TransferSpeedSelectorSheet,
  TransferAccountSelectorSheet,
  TransferSourceSelectorSheet,
  TransferDestinationSelectorSheet,
  RecurringTransferDetailsSheet,
  RecurringTransferFrequencySheet,
  RecurringTransferDateSelectorSheet,
  OtherTransferOptionsSheet,
  ...goalPages,
};

/** Where accounts and speed of a transfer are chosen and confirmed, over the screen with its amount. */
export function TransferActionSheet(props: TransferActionSheetProps) {
  const { actionSheetRef, firstPage, sheet } = props;
  const window = useThemedWindowDimensions();
  // Holds just the pages after the first, so an empty list means the first page is showing.
  // Opening the account selector and then the recurring details from the speed page gives two
  // entries here, not three.
  const [furtherPages, setFurtherPages] = useState<SheetPage[]>([]);
  const page = furtherPages.at(-1) ?? firstPage;
  const Page = PAGES[page.name];
  const screenName = useRouteNameForAnalytics();
  // For a goal, pages are reported under the goal transfer's own route name, otherwise under the
  // screen that lies beneath the sheet.
  const reportPage = useAnalyticsBottomSheetRoute({
    ParentPage: sheet.goal
      ? analyticsNameForRoute({
          name: 'SavePocketGoalTransfer',
          params: { isRecurrent: sheet.isRecurrent },
        })
      : screenName,
  });
  // The stack decides what is shown and next is what gets reported, so callers must pass a pair
  // that belongs together.
  const turnTo = (next: SheetPage, pages: SheetPage[]) => {
    setFurtherPages(pages);
    reportPage(next);
    // The control that turned the page goes with its page.
    focusHeading();
  };
  // The first page is where a choice on another one leads back to.
  const openPage = (next: SheetPage) =>
    turnTo(next, next.name === firstPage.name ? [] : [...furtherPages, next]);
  // With two further pages, the one before last is reported and one stays in the list. With a
  // single one, at(-2) finds nothing, so the first page is reported and the list becomes empty.
  const goBack = () => turnTo(furtherPages.at(-2) ?? firstPage, furtherPages.slice(0, -1));
  // Comparing objects is enough, as page is firstPage itself whenever the list is empty. During a
  // request the way back is closed, just as dismissing is, so the customer stays on the page that
  // started it.
  const canGoBack = page !== firstPage && !sheet.isTransferRequestLoading;
  // Clearing the list on dismissal makes the next opening start at the first page. The key gives a
  // page fresh local state when the name changes; the same name with other parameters keeps it.
  // What has to outlast a page belongs in the sheet state from the context.
  return (
    <ActionSheet
      actionSheetRef={actionSheetRef}
      analytics={[analyticsNameForRoute(firstPage)]}
      height={Math.max(window.height * DEFAULT_ACTION_SHEET_HEIGHT, MIN_ACTION_SHEET_HEIGHT)}
      headerText={sheetTitle(page, sheet)}
      headerLeftAction={
        canGoBack ? { onLeftActionPress: goBack, leftActionIcon: 'GenericChevronLeft' } : undefined
      }
      isDismissible={!sheet.isTransferRequestLoading}
      onDismiss={() => setFurtherPages([])}
      testID="transfer-sheet"
    >
      <TransferSheetContext.Provider
        value={{ ...sheet, isMoneyOut: sheet.direction === 'to', openPage, goBack }}
      >
        <Page key={page.name} params={page.params} />
      </TransferSheetContext.Provider>
    </ActionSheet>
  );
}

/**
 * There is no default case, so a new page name needs its own title here, or the heading would be
 * undefined.
 */
function sheetTitle({ name, params }: SheetPage, { direction }: TransferSheet): string {
  switch (name) {
    case 'TransferAccountSelectorSheet':
    case 'SavePocketTransferAccountSelectorSheet':
      return templateTs1(
        isInstantTransfer(params.transferType)
          ? 'transferSheetChooseCardTitle'
          : 'transferSheetChooseBankTitle',
      );
    // The direction 'to' means money going out, so the customer's pocket is where it comes from
    // and the heading asks for the source. The other direction asks where it goes.
    case 'TransferSourceSelectorSheet':
      return templateTs1(direction === 'to' ? 'transferSheetFromTitle' : 'transferSheetToTitle');
    case 'TransferDestinationSelectorSheet':
      return templateTs1('transferSheetDestinationTitle');
    case 'RecurringTransferDetailsSheet':
      return templateTs1('recurringTransferScreenTitle');
    // For a goal this heading doesn't depend on the direction, unlike the general source page
    // above.
    case 'SavePocketTransferSourceSelectorSheet':
      return templateTs1('transferSheetFromTitle');
    case 'SavePocketRecurringTransferDetailsSheet':
      return templateTs1('savePocketRecurringTransferHeader');
    case 'SavePocketRecurringTransferFrequencySheet':
    case 'RecurringTransferFrequencySheet':
      return templateTs1('transferFrequencyHeading');
    case 'SavePocketRecurringTransferDateSelectorSheet':
    case 'RecurringTransferDateSelectorSheet':
      return templateTs1('transferStartDateHeading');
    case 'OtherTransferOptionsSheet':
      return templateTs1('transferSheetOtherWays');
    case 'TransferSpeedSelectorSheet':
      return getAccountSelectorSheetTitle(params.transferType);
  }
}
