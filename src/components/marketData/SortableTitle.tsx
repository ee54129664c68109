import type { RefObject } from 'react';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Box } from 'vantu-ui/atoms/Box';
import { RightCheckmarkCell } from 'vantu-ui/molecules/cells/CheckmarkCell';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import { type SheetHandle, useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import type { ProductName } from 'vantu-ui/theme/productNames';

export type SortOption = { key: string; name: string };

/** Long enough to see one's choice marked. */
const MARK_MS = 200;

interface SortOptionsSheetProps {
  options: readonly SortOption[];
  selectedOption: string;
  onSelectOption: (key: string) => void;
  title: string;
  product?: ProductName;
  actionSheetRef: RefObject<SheetHandle | null>;
  analytics: AnalyticsPair;
  testID: string;
}

interface SortableTitleProps
  extends Omit<SortOptionsSheetProps, 'actionSheetRef' | 'analytics' | 'testID' | 'title'> {
  title: string;
  /** Opens the sheet. */
  link?: string;
  analytics?: AnalyticsPair;
  testID: string;
  sheet: Pick<SortOptionsSheetProps, 'analytics' | 'testID' | 'title'>;
}

/** Heads a list of assets, and lets the customer choose what it is sorted by. */
export function SortableTitle(props: SortableTitleProps) {
  const { title, link, analytics, testID, sheet, product = 'Invest', ...sorting } = props;
  const { actionSheetRef, openSheet } = useSheet();
  return (
    <>
      <SectionTitle
        title={title}
        link={link}
        onPress={openSheet}
        analytics={analytics}
        product={product}
        testID={testID}
      />
      <SortOptionsSheet {...sorting} {...sheet} product={product} actionSheetRef={actionSheetRef} />
    </>
  );
}

function SortOptionsSheet(props: SortOptionsSheetProps) {
  const {
    options,
    selectedOption,
    onSelectOption,
    product = 'Invest',
    actionSheetRef,
    title,
    analytics,
    testID,
  } = props;
  const choose = (key: string) => {
    onSelectOption(key);
    setTimeout(() => actionSheetRef.current?.close(), MARK_MS);
  };
  return (
    <ActionSheet
      actionSheetRef={actionSheetRef}
      enableDynamicSizing
      hasHeader
      headerText={title}
      headerTextSize="xs"
      analytics={analytics}
      testID={testID}
    >
      <Box role="radiogroup" paddingHorizontal="gutter" paddingBottom="l">
        {options.map(({ key, name }, index) => (
          <RightCheckmarkCell
            key={key}
            leftColumnPrimaryLabel={name}
            selected={key === selectedOption}
            onChange={() => choose(key)}
            product={product}
            analytics={['SortOption', { name }]}
            borderBottom={index < options.length - 1}
            testID={`${testID}-option-${key}`}
          />
        ))}
      </Box>
    </ActionSheet>
  );
}
