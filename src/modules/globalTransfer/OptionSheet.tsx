import type { ReactNode, RefObject } from 'react';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Box } from 'vantu-ui/atoms/Box';
import { RightCheckmarkCell } from 'vantu-ui/molecules/cells/CheckmarkCell';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';

export type SheetOption<Value> = {
  /** Also names its row for automation. */
  key: string;
  value: Value;
  label: string;
  detail?: string;
  /** Below the detail. */
  Extra?: ReactNode;
  analytics: AnalyticsPair;
};

interface OptionSheetProps<Value> {
  title?: string;
  options: SheetOption<Value>[];
  selectedKey?: string;
  onChoose: (value: Value) => void;
  actionSheetRef: RefObject<SheetHandle | null>;
  analytics: AnalyticsPair;
  testID: string;
}

/** Chooses one of several; the sheet closes by that. */
export function OptionSheet<Value>(props: OptionSheetProps<Value>) {
  const { title, options, selectedKey, onChoose, actionSheetRef, analytics, testID } = props;
  return (
    <ActionSheet
      actionSheetRef={actionSheetRef}
      enableDynamicSizing
      hasHeader
      headerText={title}
      accessibilityLabel={title}
      analytics={analytics}
      testID={testID}
    >
      <Box
        role="radiogroup"
        paddingHorizontal="gutter"
        paddingBottom="l"
        testID={`${testID}-container`}
      >
        {options.map(({ key, value, label, detail, Extra, ...option }, index) => (
          <RightCheckmarkCell
            key={key}
            selected={key === selectedKey}
            onChange={() => {
              onChoose(value);
              actionSheetRef.current?.close();
            }}
            multilinePrimaryLabel
            multilineSecondaryLabel
            leftColumnPrimaryLabel={label}
            leftColumnSecondaryLabel={detail}
            LeftColumnTertiary={Extra}
            borderBottom={index < options.length - 1}
            product="Cash"
            analytics={option.analytics}
            testID={`${testID}-${key}-checkmark-cell`}
          />
        ))}
      </Box>
    </ActionSheet>
  );
}
