import { usePreventRemove } from '@react-navigation/native';
import { type ReactNode, type RefObject, useMemo, useState } from 'react';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { useThemedWindowDimensions } from 'vantu-ui/hooks/useThemedWindowDimensions';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import {
  DEFAULT_ACTION_SHEET_HEIGHT,
  MIN_ACTION_SHEET_HEIGHT,
} from '@/components/keypad/amountSheets';
import { PaySheetFrameContext } from './usePaySheetFrame';

interface PaySheetProps {
  actionSheetRef: RefObject<SheetHandle | null>;
  /** What it is for, to a screen reader. */
  title: string;
  height?: number;
  analytics: AnalyticsPair;
  onDismiss?: () => void;
  testID?: string;
  /** `PaySheetPages`, within what they share. They begin anew each time the sheet opens. */
  children: ReactNode;
}

/** Takes a payment over the screen that tells what is owed. Nothing closes it while it pays. */
export function PaySheet(props: PaySheetProps) {
  const { actionSheetRef, title, height, analytics, onDismiss, testID, children } = props;
  const window = useThemedWindowDimensions();
  const usual = Math.max(window.height * DEFAULT_ACTION_SHEET_HEIGHT, MIN_ACTION_SHEET_HEIGHT);
  const [isPaying, setIsPaying] = useState(false);
  // The sheet would go with the screen below it.
  usePreventRemove(isPaying, () => {});
  const frame = useMemo(
    () => ({ close: () => actionSheetRef.current?.close(), setIsPaying }),
    [actionSheetRef],
  );
  return (
    <ActionSheet
      actionSheetRef={actionSheetRef}
      snapPoints={[height ?? usual]}
      hasHeader={false}
      isDismissible={!isPaying}
      accessibilityLabel={title}
      backgroundColor="backgroundPrimary"
      analytics={analytics}
      onDismiss={onDismiss}
      testID={testID ?? 'pay-sheet'}
    >
      <PaySheetFrameContext value={frame}>{children}</PaySheetFrameContext>
    </ActionSheet>
  );
}
