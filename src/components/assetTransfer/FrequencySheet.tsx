import { Box } from 'vantu-ui/atoms/Box';
import { RightCheckmarkCell } from 'vantu-ui/molecules/cells/CheckmarkCell';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import type { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';

interface FrequencySheetProps<Frequency extends string> {
  sheet: ReturnType<typeof useSheet>;
  title: string;
  /** All that there are, with their names. */
  frequencies: Record<Frequency, string>;
  selected: Frequency;
  onSelect: (frequency: Frequency) => void;
  product: 'Crypto' | 'Invest';
  /** The sheet's name for analytics. */
  event: string;
  testID: string;
}

/** How often a buy repeats. */
export function FrequencySheet<Frequency extends string>(props: FrequencySheetProps<Frequency>) {
  const { sheet, title, frequencies, selected, onSelect, product, event, testID } = props;
  const choices = Object.entries(frequencies) as [Frequency, string][];
  return (
    <ActionSheet
      actionSheetRef={sheet.actionSheetRef}
      enableDynamicSizing
      headerText={title}
      analytics={[event]}
      testID={testID}
    >
      <Box role="radiogroup" aria-label={title} paddingHorizontal="gutter">
        {choices.map(([frequency, text], index) => (
          <RightCheckmarkCell
            key={frequency}
            leftColumnPrimaryLabel={text}
            selected={frequency === selected}
            onChange={() => {
              onSelect(frequency);
              sheet.closeSheet();
            }}
            product={product}
            borderBottom={index < choices.length - 1}
            analytics={[event, { selectedAnswer: frequency }]}
            testID={`${testID}-range-cell-${frequency}`}
          />
        ))}
      </Box>
    </ActionSheet>
  );
}
