import { type Ref, useState } from 'react';
import { useThemedWindowDimensions } from 'vantu-ui/hooks/useThemedWindowDimensions';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { analyticsNameForRoute } from '@/core/analytics/analyticsNameForRoute';
import { useAnalyticsBottomSheetRoute } from '@/core/analytics/useAnalyticsBottomSheetRoute';
import { DEFAULT_ACTION_SHEET_HEIGHT, MIN_ACTION_SHEET_HEIGHT } from '../constants/amountSheets';
import { OtherTransferOptionsSheet } from './OtherTransferOptionsSheet';
import type { SheetPage } from './SheetPage';
import { sheetTitle } from './sheetTitle';
import { TransferAccountSelectorSheet } from './TransferAccountSelectorSheet';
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
  OtherTransferOptionsSheet,
};

/** Where accounts and speed of a transfer are chosen and confirmed, over the screen with its amount. */
export function TransferActionSheet({
  actionSheetRef,
  firstPage,
  sheet,
}: TransferActionSheetProps) {
  const window = useThemedWindowDimensions();
  const [furtherPages, setFurtherPages] = useState<SheetPage[]>([]);
  const page = furtherPages.at(-1) ?? firstPage;
  const Page = PAGES[page.name];
  const reportPage = useAnalyticsBottomSheetRoute({});
  const openPage = (next: SheetPage) => {
    setFurtherPages((pages) => [...pages, next]);
    reportPage(next);
  };
  const goBack = () => setFurtherPages((pages) => pages.slice(0, -1));
  const canGoBack = furtherPages.length > 0 && !sheet.isTransferRequestLoading;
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
      <TransferSheetContext.Provider value={{ ...sheet, openPage }}>
        <Page params={page.params} />
      </TransferSheetContext.Provider>
    </ActionSheet>
  );
}
