import { useId, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useClickTrack } from '../../analytics/useClickTrack';
import { Box } from '../../atoms/Box';
import { VANTUIcon } from '../../atoms/VANTUIcon';
import { useForwardRef } from '../../hooks/useForwardRef';
import { useDesignTheme } from '../../theme/useDesignTheme';
import { LoaderDots } from '../LoaderDots';
import { CharacterCounter } from '../textInput/CharacterCounter';
import { ClearInput } from '../textInput/ClearInput';
import { getCursorColorProps } from '../textInput/getCursorColorProps';
import { TextInputComponent } from '../textInput/TextInputComponent';
import { useFocusDelay } from '../textInput/useFocusDelay';
import { describeComboBox } from './comboBox';
import { SearchBarText } from './SearchBarText';
import { SearchDropdown } from './SearchDropdown';
import type { SearchBarProps } from './searchBarProps';
import { useSuggestions } from './useSuggestions';

const HEIGHT = 48;
const RADIUS = 12;
/** The list hangs 36 below this, where the field ends. */
const LIST_TOP = HEIGHT - 1 - 36;
const LOADER_SIZE = 10;
const NO_SUGGESTIONS: [] = [];

/** The field that lists are searched with. */
export function SearchBar(props: SearchBarProps) {
  const { icon = 'GenericSearch', iconColor = 'contentPrimary', variant = 'primary' } = props;
  const { value, maxLength, placeholder, suggestions = NO_SUGGESTIONS, testID } = props;
  const { colors, searchBarVariants, searchBarBoxVariants } = useDesignTheme();
  const { borderColor, focusBorderColor, backgroundColor, focusBackgroundColor } =
    searchBarBoxVariants[variant];
  const [isFocused, setIsFocused] = useState(false);
  const [width, setWidth] = useState(0);
  const input = useForwardRef(props.ref);
  const listID = useId();
  const trackClick = useClickTrack(props.analytics);
  useFocusDelay(input, props.autoFocusWithDelay);
  const list = useSuggestions({
    text: value ?? '',
    suggestions,
    onPick: props.onSuggestionPress,
  });
  const isOpen = isFocused && list.shown.length > 0;
  const isTyped = Boolean(props.onChangeText || props.onSubmitEditing) && !props.highLightedText;

  return (
    <Box
      zIndex={isOpen ? 1 : undefined}
      onLayout={(event) => setWidth(event.nativeEvent.layout.width)}
    >
      <Box
        flexDirection="row"
        alignItems="center"
        gap="xs"
        minHeight={HEIGHT}
        paddingHorizontal="s"
        borderTopLeftRadius={RADIUS}
        borderTopRightRadius={RADIUS}
        borderBottomLeftRadius={isOpen ? 0 : RADIUS}
        borderBottomRightRadius={isOpen ? 0 : RADIUS}
        borderWidth={1}
        borderColor={isFocused ? focusBorderColor : borderColor}
        backgroundColor={
          props.searchBarBackgroundColor ?? (isFocused ? focusBackgroundColor : backgroundColor)
        }
      >
        <VANTUIcon name={icon} size="l" color={iconColor} testID={`${testID}-icon`} />
        {isTyped ? (
          <TextInputComponent
            {...searchBarVariants.defaults}
            {...getCursorColorProps(props)}
            {...(suggestions.length > 0 && describeComboBox({ ...list, listID, isOpen }))}
            ref={input}
            testID={testID}
            value={value}
            placeholder={placeholder}
            placeholderTextColor={colors.contentTertiary}
            accessibilityLabel={props.accessibilityLabel ?? placeholder}
            editable={props.editable}
            maxLength={maxLength}
            returnKeyType={icon === 'GenericSearch' ? 'search' : 'done'}
            autoCorrect={false}
            onChangeText={(text) => {
              list.open();
              props.onChangeText?.(text);
            }}
            onKeyPress={list.handleKeyPress}
            onSubmitEditing={(event) => {
              list.close();
              props.onSubmitEditing?.(event);
            }}
            onFocus={(event) => {
              setIsFocused(true);
              trackClick();
              props.onFocus?.(event);
            }}
            onBlur={(event) => {
              setIsFocused(false);
              props.onBlur?.(event);
            }}
            flex={1}
            style={styles.input}
          />
        ) : (
          <SearchBarText {...props} />
        )}
        {maxLength && isTyped ? (
          <CharacterCounter value={value} maxLength={maxLength} testID={testID} />
        ) : null}
        {props.isSearchLoading ? (
          <LoaderDots size={LOADER_SIZE} variant="contentTertiary" testID={`${testID}-loader`} />
        ) : null}
        {props.withClearInput && value !== '' ? (
          <ClearInput
            onPress={() => {
              props.onClearPress?.();
              input.current?.focus();
            }}
            testID={testID}
          />
        ) : null}
      </Box>
      {isOpen ? (
        <Box position="absolute" top={LIST_TOP} left={0} right={0}>
          <SearchDropdown
            data={list.shown}
            minHeight={HEIGHT}
            width={width}
            zIndex={1}
            selected={list.selected}
            onPress={list.pick}
            nativeID={listID}
            testID={`${testID}-dropdown`}
          />
        </Box>
      ) : null}
    </Box>
  );
}

const styles = StyleSheet.create({
  input: { minWidth: 0, height: HEIGHT - 2, lineHeight: undefined, padding: 0 },
});
