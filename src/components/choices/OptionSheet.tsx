/*
 * Shows a list of options as a radio group in a sheet and reports the chosen one. It keeps no
 * selection of its own: the caller passes `selectedKey`, gets the value through `onChoose` and
 * passes the new key back. Keys identify the rows, while values can be of any type and are never
 * compared.
 */
import type { ReactNode, RefObject } from 'react';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Box } from 'vantu-ui/atoms/Box';
import { RightCheckmarkCell } from 'vantu-ui/molecules/cells/CheckmarkCell';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import type { ProductName } from 'vantu-ui/theme/productNames';

export type SheetOption<Value> = {
  /** Also names its row for automation. */
  key: string;
  /**
   * Handed to `onChoose` as it is; the key is not passed along.
   */
  value: Value;
  label: string;
  detail?: string;
  /** Below the detail. */
  Extra?: ReactNode;
  analytics: AnalyticsPair;
  /** Its row's, where the key doesn't make it. */
  testID?: string;
};

/**
 * The type parameter ties the options to `onChoose`, so a caller gets back the type of value it
 * put in.
 */
interface OptionSheetProps<Value> {
  title?: string;
  /** Below the title. */
  text?: string;
  options: SheetOption<Value>[];
  /**
   * Without it, or with a key that no option has, no row is marked.
   */
  selectedKey?: string;
  onChoose: (value: Value) => void;
  actionSheetRef: RefObject<SheetHandle | null>;
  analytics: AnalyticsPair;
  product?: ProductName;
  testID: string;
}

/** Chooses one of several; the sheet closes by that. */
export function OptionSheet<Value>(props: OptionSheetProps<Value>) {
  const {
    title,
    options,
    selectedKey,
    onChoose,
    actionSheetRef,
    analytics,
    testID,
    product = 'Cash',
    text,
  } = props;
  // A line is drawn below each row but the last: with three options, below the first two. A row
  // without its own ID is named from the sheet and its key, as in "state-sheet-NY-checkmark-cell".
  return (
    <ActionSheet
      actionSheetRef={actionSheetRef}
      enableDynamicSizing
      hasHeader
      headerText={title}
      headerSubText={text}
      headerSubTextColor="contentSecondary"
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
              // Runs before the sheet closes and isn't awaited, so a slow `onChoose` doesn't hold
              // the sheet open.
              onChoose(value);
              actionSheetRef.current?.close();
            }}
            multilinePrimaryLabel
            multilineSecondaryLabel
            leftColumnPrimaryLabel={label}
            leftColumnSecondaryLabel={detail}
            LeftColumnTertiary={Extra}
            borderBottom={index < options.length - 1}
            product={product}
            analytics={option.analytics}
            testID={option.testID ?? `${testID}-${key}-checkmark-cell`}
          />
        ))}
      </Box>
    </ActionSheet>
  );
}
