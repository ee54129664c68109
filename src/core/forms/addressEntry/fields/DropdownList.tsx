/*
 * Draws the rows of an open dropdown in a card and brings the selected one to the top. It keeps no
 * selection of its own: a press hands the item to `onPick`, and what follows is up to the caller.
 */
import { useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet } from 'react-native';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/SmallCell';
import type { StateItem } from '../usStates';

interface DropdownListProps {
  items: StateItem[];
  /** The list opens at this item. */
  selectedItem: StateItem | undefined;
  height: number;
  onPick: (item: StateItem) => void;
  nativeID: string;
  testID?: string;
}

/**
 * Serves both as the rows' minimum height and as the step for scrolling, so the two can't drift
 * apart.
 */
const ROW_HEIGHT = 48;

export function DropdownList(props: DropdownListProps) {
  const { items, selectedItem, height, onPick, nativeID, testID } = props;
  const list = useRef<ScrollViewInstance>(null);
  // Called from `onLayout`, because before that the scroll view has no size to scroll within.
  const scrollToSelected = () => {
    // Compares by reference, so `selectedItem` has to be one of the objects in `items`, not a
    // copy. With nothing selected the list starts at the top.
    const index = selectedItem ? items.indexOf(selectedItem) : 0;
    // The item at index 10 gives y = 10 * 48 = 480.
    list.current?.scrollTo({ y: index * ROW_HEIGHT, animated: false });
  };
  return (
    <Card
      variant="flat"
      backgroundColor="backgroundTertiary"
      paddingHorizontal="none"
      marginTop="xs"
      marginBottom="none"
      nativeID={nativeID}
      testID={`${testID}-list`}
    >
      <ScrollView
        ref={list}
        style={{ height }}
        contentContainerStyle={styles.rows}
        nestedScrollEnabled
        keyboardShouldPersistTaps="handled"
        onLayout={scrollToSelected}
      >
        {items.map((item) => (
          <SmallCell
            key={item.label}
            leftColumnPrimaryLabel={item.label}
            multilinePrimaryLabel
            chevron={false}
            minHeight={ROW_HEIGHT}
            paddingVertical="none"
            paddingHorizontal="xs"
            accessibilityState={{ selected: item === selectedItem }}
            onPress={() => onPick(item)}
            testID={`${testID}-${item.value}`}
          />
        ))}
      </ScrollView>
    </Card>
  );
}

/** Room for the frame around the row that has the focus. */
const styles = StyleSheet.create({ rows: { padding: 4 } });
