import { useEffect, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet } from 'react-native';
import { Box } from '../../atoms/Box';
import { Divider } from '../../atoms/Divider';
import { PressableContainer } from '../../atoms/PressableContainer';
import { Text } from '../../atoms/Text';
import { VANTUIcon } from '../../atoms/VANTUIcon';
import { ANDROID_ELEVATION, OWN_COLORS, WEB_STYLES } from '../../theme/styles';
import { useDesignTheme } from '../../theme/useDesignTheme';
import { suggestionList, suggestionRow } from './comboBox';
import type { Suggestion } from './useSuggestions';

interface SearchDropdownProps<Found extends Suggestion> {
  data: readonly Found[];
  /** Of the list and of each row. */
  minHeight: number;
  width: number;
  zIndex: number;
  /** Counted from 0. */
  selected?: number;
  onPress: (suggestion: Found, index: number) => void;
  /** Names the list to the field it belongs to; the rows take it with their index. */
  nativeID?: string;
  testID?: string;
}

const CORNER_RADIUS = 12;

/** The suggestions under a search bar. */
export function SearchDropdown<Found extends Suggestion>(props: SearchDropdownProps<Found>) {
  const { data, minHeight, width, zIndex, selected, onPress, nativeID, testID } = props;
  const { styles: themeStyles, spacing } = useDesignTheme();
  const list = useRef<ScrollViewInstance>(null);
  useEffect(() => {
    // The row before stays in sight, to show that there is one.
    if (selected !== undefined) list.current?.scrollTo({ y: (selected - 1) * minHeight });
  }, [selected, minHeight]);
  if (data.length === 0) return null;
  const rows = data.map((suggestion, index) => ({ suggestion, index }));
  return (
    <Box
      position="absolute"
      left={0}
      right={0}
      top={36}
      zIndex={zIndex}
      minHeight={minHeight}
      width={width}
      {...themeStyles.shadow}
      style={WEB_STYLES.styles.shadow}
      testID={testID}
    >
      <Box
        overflow="hidden"
        elevation={ANDROID_ELEVATION}
        borderBottomLeftRadius={CORNER_RADIUS}
        borderBottomRightRadius={CORNER_RADIUS}
        borderWidth={1}
        borderColor="translucent"
        backgroundColor="backgroundSecondary"
      >
        <Divider color="contentDisabled" length={width - spacing.xs} marginHorizontal="tiny" />
        <ScrollView
          {...suggestionList}
          ref={list}
          nativeID={nativeID}
          style={styles.list}
          contentContainerStyle={styles.content}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          nestedScrollEnabled
        >
          {rows.map(({ suggestion, index }) => (
            <PressableContainer
              key={index}
              {...suggestionRow}
              aria-selected={index === selected}
              nativeID={`${nativeID}-${index}`}
              onPress={() => onPress(suggestion, index)}
              testID="search-icon-container"
            >
              <Box
                flexDirection="row"
                alignItems="center"
                height={minHeight}
                paddingHorizontal="s"
                backgroundColor={index === selected ? 'backgroundTertiary' : undefined}
                style={index === selected && OWN_COLORS}
              >
                <VANTUIcon
                  name="GenericSearch"
                  size="l"
                  color="contentTertiary"
                  testID="search-icon"
                />
                <Text variant="title-s-regular" marginLeft="xs" flex={1} numberOfLines={1}>
                  {suggestion.name}
                </Text>
              </Box>
            </PressableContainer>
          ))}
        </ScrollView>
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({
  list: { maxHeight: 300 },
  content: { paddingVertical: 10 },
});
