import type { Ref } from 'react';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { PocketRows, type PocketRowsProps } from './PocketRows';

interface PocketSheetProps extends Omit<PocketRowsProps, 'analyticsName'> {
  actionSheetRef: Ref<SheetHandle>;
  closeSheet: () => void;
  title: string;
  /** The sheet's own name; an empty one isn't reported. */
  analytics: AnalyticsPair;
  rowAnalyticsName: string;
  testID: string;
}

/** Lets the customer pick one of their pockets, and closes. */
export function PocketSheet(props: PocketSheetProps) {
  const { actionSheetRef, closeSheet, title, analytics, rowAnalyticsName, testID, ...rows } = props;
  return (
    <ActionSheet
      actionSheetRef={actionSheetRef}
      snapPoints={['55%']}
      hasHeader
      headerText={title}
      accessibilityLabel={title}
      analytics={analytics}
      testID={testID}
    >
      <ActionSheetScrollLayout testID={`${testID}-layout`}>
        <PocketRows
          {...rows}
          onChoose={(pocket) => {
            rows.onChoose(pocket);
            closeSheet();
          }}
          analyticsName={rowAnalyticsName}
        />
      </ActionSheetScrollLayout>
    </ActionSheet>
  );
}
