/*
 * Lays out an explanatory sheet for cash advance: a title, a list of paragraphs and a footer with
 * a closing button. Callers supply the words, the analytics and the ref. That one ref serves both
 * sides, since the caller opens the sheet through it and the footer button closes it.
 */
import type { ReactNode, RefObject } from 'react';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { useThemedWindowDimensions } from 'vantu-ui/hooks/useThemedWindowDimensions';
import { Button } from 'vantu-ui/molecules/button/Button';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import {
  DEFAULT_ACTION_SHEET_HEIGHT,
  MIN_ACTION_SHEET_HEIGHT,
} from '@/components/keypad/amountSheets';
import { templateTs1 } from '@/core/strings/templateTs1';

/**
 * What varies between these sheets; the layout, the colours and the label of the closing button
 * are fixed.
 */
export interface AdvanceInfoSheetProps {
  actionSheetRef: RefObject<SheetHandle | null>;
  title: string;
  /**
   * Each text is also its React key, so no two paragraphs of one sheet may be the same.
   */
  paragraphs: string[];
  /**
   * Goes to the sheet itself, while `footerButtonAnalytics` goes to the closing button alone.
   */
  analytics: AnalyticsPair;
  footerButtonAnalytics: AnalyticsPair;
  /** A further button, above the one that closes the sheet. */
  children?: ReactNode;
  /**
   * Also the stem of other IDs: "fees" gives "fees-layout" and "fees-close".
   */
  testID: string;
}

/** Explains a part of cash advance in a few short paragraphs. */
export function AdvanceInfoSheet(props: AdvanceInfoSheetProps) {
  const { actionSheetRef, title, testID } = props;
  // The sheet takes a share of the window's height but never less than MIN_ACTION_SHEET_HEIGHT.
  // With a share of 0.5 and a minimum of 400, a window of 700 would give 400 and one of 1000 would
  // give 500.
  const { height } = useThemedWindowDimensions();
  return (
    <ActionSheet
      actionSheetRef={actionSheetRef}
      snapPoints={[Math.max(height * DEFAULT_ACTION_SHEET_HEIGHT, MIN_ACTION_SHEET_HEIGHT)]}
      accessibilityLabel={title}
      analytics={props.analytics}
      testID={testID}
    >
      <ActionSheetScrollLayout
        withoutGutter
        footer={
          <>
            {props.children}
            <Button
              color="productCash"
              onPress={() => actionSheetRef.current?.close()}
              analytics={props.footerButtonAnalytics}
              testID={`${testID}-close`}
            >
              {templateTs1('gotIt')}
            </Button>
          </>
        }
        testID={`${testID}-layout`}
      >
        <Box padding="l" gap="m">
          <Text variant="title-l-bold-corvel" accessibilityRole="header">
            {title}
          </Text>
          {props.paragraphs.map((paragraph) => (
            <Text key={paragraph} variant="title-s-regular" color="contentSecondary">
              {paragraph}
            </Text>
          ))}
        </Box>
      </ActionSheetScrollLayout>
    </ActionSheet>
  );
}
