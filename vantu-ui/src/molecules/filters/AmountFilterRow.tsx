/*
 * Shows a heading above a sideways scrolling row of pills and keeps no selection of its own.
 * `selected` comes in with the data, and a press is only reported through `onPillPress`, so a pill
 * changes once the owner passes new data.
 */
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { VANTUIcon } from '../../atoms/VANTUIcon';
import { useDesignTheme } from '../../theme/useDesignTheme';
import { FILTER_PILL_HEIGHT, Pill } from './Pill';

export interface AmountFilterItem {
  /**
   * Serves as the React key, so it must be unique within the row. It also decides whether a press
   * on an unselected pill counts.
   */
  key: string;
  label: string;
  selected: boolean;
  /** The spending category whose icon the pill shows. */
  category: string;
}

interface AmountFilterRowProps<Item extends AmountFilterItem> {
  /** Heads the row. */
  header: string;
  data: readonly Item[];
  /**
   * `index` is the item's place in `data`; `set` is reported for the custom range only.
   */
  onPillPress: (item: Item, action: 'remove' | 'set', index: number) => void;
  renderCategoryIcon?: (category: string) => ReactNode;
  /**
   * Given to the scroll view and to each pill alike.
   */
  testID?: string;
}

const CUSTOM_AMOUNT_RANGE = 'CUSTOM_AMOUNT_RANGE';
const HEIGHT = 50;

/** The filters for how much a transaction came to. */
export function AmountFilterRow<Item extends AmountFilterItem>(props: AmountFilterRowProps<Item>) {
  const { header, data, onPillPress, renderCategoryIcon, testID } = props;
  const { spacing } = useDesignTheme();
  // Being selected is tested first, so a custom range that is already set is removed and not set
  // again. An unselected item with another key falls through both tests without a call.
  const press = (item: Item, index: number) => {
    if (item.selected) onPillPress(item, 'remove', index);
    else if (item.key === CUSTOM_AMOUNT_RANGE) onPillPress(item, 'set', index);
  };
  // The close icon is passed for each item, but `Pill` shows it on active ones only. It has no
  // `onPress`, so it is a mere mark and the whole pill takes the press.
  return (
    <Box marginBottom="s">
      <Text
        variant="title-xs-regular"
        color="contentTertiary"
        marginHorizontal="gutter"
        marginVertical="xs"
      >
        {header}
      </Text>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={{ height: HEIGHT }}
        contentContainerStyle={{ paddingLeft: spacing.m }}
        testID={testID}
      >
        {data.map((item, index) => (
          <Pill
            key={item.key}
            text={item.label}
            isActive={item.selected}
            height={FILTER_PILL_HEIGHT}
            marginRight="xs"
            leftNode={renderCategoryIcon?.(item.category)}
            rightNode={
              <VANTUIcon name="GenericClose" size="l" color="gray300" testID="pill-right-icon" />
            }
            onPress={() => press(item, index)}
            testID={testID}
          />
        ))}
      </ScrollView>
    </Box>
  );
}
