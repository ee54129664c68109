import { type Ref, useState } from 'react';
import { useThemedWindowDimensions } from 'vantu-ui/hooks/useThemedWindowDimensions';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { analyticsNameForRoute } from '@/core/analytics/analyticsNameForRoute';
import { useAnalyticsBottomSheetRoute } from '@/core/analytics/useAnalyticsBottomSheetRoute';
import {
  DEFAULT_ACTION_SHEET_HEIGHT,
  MIN_ACTION_SHEET_HEIGHT,
} from '@/domain/transfers/amountSheets';
import { RecurringTransferDateSelectorSheet } from '../recurring/RecurringTransferDateSelectorSheet';
import { RecurringTransferDetailsSheet } from '../recurring/RecurringTransferDetailsSheet';
import { RecurringTransferFrequencySheet } from '../recurring/RecurringTransferFrequencySheet';
import { OtherTransferOptionsSheet } from './OtherTransferOptionsSheet';
import type { SheetPage } from './SheetPage';
import { SheetPageFrame } from './SheetPageFrame';
import { sheetTitle } from './sheetTitle';
import { TransferAccountSelectorSheet } from './TransferAccountSelectorSheet';
import { TransferDestinationSelectorSheet } from './TransferDestinationSelectorSheet';
import { type TransferSheet, TransferSheetContext } from './TransferSheetContext';
import { TransferSourceSelectorSheet } from './TransferSourceSelectorSheet';
import { TransferSpeedSelectorSheet } from './TransferSpeedSelectorSheet';

interface TransferActionSheetProps {
  actionSheetRef: Ref<SheetHandle>;
  /** The page it opens at. */
  firstPage: SheetPage;
  sheet: TransferSheet;
}

const PAGES = {
  TransferSpeedSelectorSheet,
  TransferAccountSelectorSheet,
  TransferSourceSelectorSheet,
  TransferDestinationSelectorSheet,
  RecurringTransferDetailsSheet,
  RecurringTransferFrequencySheet,
  RecurringTransferDateSelectorSheet,
  OtherTransferOptionsSheet,
};

/** Where accounts and speed of a transfer are chosen and confirmed, over the screen with its amount. */
export function TransferActionSheet({
  actionSheetRef,
  firstPage,
  sheet,
}: TransferActionSheetProps) {
  const window = useThemedWindowDimensions();
  // Absent until a page is turned.
  const [furtherPages, setFurtherPages] = useState<SheetPage[]>();
  const page = furtherPages?.at(-1) ?? firstPage;
  const Page = PAGES[page.name];
  const reportPage = useAnalyticsBottomSheetRoute({});
  const openPage = (next: SheetPage) => {
    setFurtherPages((pages = []) => [...pages, next]);
    reportPage(next);
  };
  const goBack = () => {
    setFurtherPages(furtherPages?.slice(0, -1));
    reportPage(furtherPages?.at(-2) ?? firstPage);
  };
  const canGoBack = page !== firstPage && !sheet.isTransferRequestLoading;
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
      onDismiss={() => setFurtherPages(undefined)}
      testID="transfer-sheet"
    >
      <TransferSheetContext.Provider value={{ ...sheet, openPage, goBack }}>
        <SheetPageFrame key={page.name} takesFocus={furtherPages !== undefined}>
          <Page params={page.params} />
        </SheetPageFrame>
      </TransferSheetContext.Provider>
    </ActionSheet>
  );
}
