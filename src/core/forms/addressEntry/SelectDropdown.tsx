import { type Ref, useEffect, useId, useImperativeHandle, useRef, useState } from 'react';
import {
  Keyboard,
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
  type ViewInstance,
} from 'react-native';
import { Box, type BoxProps } from 'vantu-ui/atoms/Box';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { TextInput } from 'vantu-ui/molecules/textInput/TextInput';
import type { TextInputProps } from 'vantu-ui/molecules/textInput/textInputProps';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { focusField, listKeys, showList } from './listKeys';
import type { StateItem } from './usStates';

interface SelectDropdownHandle {
  closeDropdown: () => void;
}

interface SelectDropdownProps
  extends Omit<BoxProps, 'backgroundColor' | 'children'>,
    Pick<
      TextInputProps,
      'backgroundColor' | 'dangerouslyHideTooltip' | 'editable' | 'isError' | 'label' | 'tooltip'
    > {
  items: StateItem[];
  selectedItem: StateItem | undefined;
  setSelectedItem: (item: StateItem) => void;
  dropdownRef?: Ref<SelectDropdownHandle>;
  dropdownHeight?: number;
  /** Told whether the list is open, once the change has come to rest. */
  onToggle?: (isOpen: boolean) => void;
}

const REST_MS = 200;

/** A field that opens the list of what can be chosen below itself. */
export function SelectDropdown(props: SelectDropdownProps) {
  const {
    items,
    selectedItem,
    setSelectedItem,
    dropdownRef,
    onToggle,
    dropdownHeight = 160,
    label,
    testID,
    backgroundColor,
    editable,
    isError,
    tooltip,
    dangerouslyHideTooltip = !tooltip,
    ...box
  } = props;
  const [isOpen, setIsOpen] = useState(false);
  const listID = useId();
  const latestOnToggle = useLatestRef(onToggle);
  const root = useRef<ViewInstance>(null);
  const close = () => {
    setIsOpen(false);
    // Only once the list has gone: it may take the focus with it.
    requestAnimationFrame(() => focusField(root.current));
  };
  useImperativeHandle(dropdownRef, () => ({ closeDropdown: () => setIsOpen(false) }), []);

  useEffect(() => {
    const timer = setTimeout(() => latestOnToggle.current?.(isOpen), REST_MS);
    return () => clearTimeout(timer);
  }, [isOpen, latestOnToggle]);

  return (
    <Box ref={root} {...box} {...listKeys({ isOpen, close })}>
      <TextInput
        label={label}
        value={selectedItem?.label}
        rightNode="ChevronDown"
        boxAccessibilityRole="combobox"
        aria-live="polite"
        isActive={isOpen}
        openListID={isOpen ? listID : undefined}
        editable={editable}
        isError={isError}
        tooltip={tooltip}
        dangerouslyHideTooltip={dangerouslyHideTooltip}
        backgroundColor={backgroundColor}
        onPress={() => {
          Keyboard.dismiss();
          setIsOpen(!isOpen);
        }}
        testID={testID}
      />
      {isOpen ? (
        <DropdownList
          items={items}
          selectedItem={selectedItem}
          height={dropdownHeight}
          onPick={(item) => {
            setSelectedItem(item);
            close();
          }}
          nativeID={listID}
          testID={testID}
        />
      ) : null}
    </Box>
  );
}

interface DropdownListProps {
  items: StateItem[];
  /** The list opens at this item. */
  selectedItem: StateItem | undefined;
  height: number;
  onPick: (item: StateItem) => void;
  nativeID: string;
  testID?: string;
}

const ROW_HEIGHT = 48;

function DropdownList(props: DropdownListProps) {
  const { items, selectedItem, height, onPick, nativeID, testID } = props;
  const list = useRef<ScrollViewInstance>(null);
  const scrollToSelected = () => {
    const index = selectedItem ? items.indexOf(selectedItem) : 0;
    list.current?.scrollTo({ y: index * ROW_HEIGHT, animated: false });
    showList(list.current);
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
