import { type Ref, useEffect, useEffectEvent, useId, useState } from 'react';
import { StyleSheet, type TextInputInstance } from 'react-native';
import { type AnalyticsPair, useClickTrack } from '../../analytics/AnalyticsContext';
import { Box } from '../../atoms/Box';
import { PressableContainer } from '../../atoms/PressableContainer';
import type { PlatformTextInputProps } from '../../atoms/platformTextInputProps';
import { Text } from '../../atoms/Text';
import { VANTUIcon } from '../../atoms/VANTUIcon';
import { useForwardRef } from '../../hooks/useForwardRef';
import { useIsEnlarged } from '../../hooks/useIsEnlarged';
import type { IconName } from '../../icons/icons';
import type { ColorKey } from '../../theme/colors';
import type { ProductName } from '../../theme/productNames';
import { useDesignTheme } from '../../theme/useDesignTheme';
import type { Theme } from '../../theme/vantuThemeConfig';
import { LoaderDots } from '../LoaderDots';
import { getCursorColorProps, TextInputComponent } from '../textInput/TextInputComponent';
import { CharacterCounter, ClearInput } from '../textInput/TextInputRightNode';
import { useFocusDelay } from '../textInput/useFocusDelay';
import { describeComboBox } from './comboBox';
import { SearchDropdown } from './SearchDropdown';
import { type Suggestion, useSuggestions } from './useSuggestions';

type FieldProps = Pick<
  PlatformTextInputProps,
  | 'accessibilityLabel'
  | 'editable'
  | 'maxLength'
  | 'onBlur'
  | 'onChangeText'
  | 'onFocus'
  | 'onSubmitEditing'
  | 'placeholder'
  | 'testID'
  | 'value'
>;

interface SearchBarProps extends FieldProps {
  ref?: Ref<TextInputInstance>;
  icon?: IconName;
  iconColor?: ColorKey;
  withClearInput?: boolean;
  onClearPress?: () => void;
  variant?: keyof Theme['searchBarBoxVariants'];
  searchBarBackgroundColor?: ColorKey;
  isSearchLoading?: boolean;
  /** Follows the value, set off from it, where the field only shows a text. */
  highLightedText?: string;
  /** What the field may offer while it is typed in. */
  suggestions?: readonly Suggestion[];
  onSuggestionPress?: (suggestion: Suggestion, index: number) => void;
  /** Hears when suggestions come up and when they go. */
  onSuggestionsToggle?: (areShown: boolean) => void;
  autoFocusWithDelay?: boolean | number;
  product?: ProductName;
  /** Reported when the field takes the focus. */
  analytics?: AnalyticsPair;
}

const HEIGHT = 48;
const RADIUS = 12;

/** The list hangs 36 below this, where the field ends. */
const LIST_TOP = HEIGHT - 1 - 36;
const LOADER_SIZE = 10;
const NO_SUGGESTIONS: [] = [];

/** The field that lists are searched with. */
export function SearchBar(props: SearchBarProps) {
  const {
    icon = 'GenericSearch',
    iconColor = 'contentPrimary',
    variant = 'primary',
    value,
    maxLength,
    placeholder,
    suggestions = NO_SUGGESTIONS,
    testID,
    ref,
    analytics,
    autoFocusWithDelay,
    onSuggestionPress,
    onSuggestionsToggle,
    onChangeText,
    onSubmitEditing,
    highLightedText,
    searchBarBackgroundColor,
    accessibilityLabel,
    editable,
    onFocus,
    onBlur,
    isSearchLoading,
    withClearInput,
    onClearPress,
  } = props;
  const { colors, searchBarVariants, searchBarBoxVariants } = useDesignTheme();
  const { borderColor, focusBorderColor, backgroundColor, focusBackgroundColor } =
    searchBarBoxVariants[variant];
  // What is typed needs the room of the icon there.
  const isEnlarged = useIsEnlarged();
  const [isFocused, setIsFocused] = useState(false);
  const [width, setWidth] = useState(0);
  const input = useForwardRef(ref);
  const listID = useId();
  const trackClick = useClickTrack(analytics);
  useFocusDelay(input, autoFocusWithDelay);
  const list = useSuggestions({
    text: value ?? '',
    suggestions,
    onPick: onSuggestionPress,
  });
  const isOpen = isFocused && list.shown.length > 0;
  const tellToggle = useEffectEvent((areShown: boolean) => onSuggestionsToggle?.(areShown));
  useEffect(() => tellToggle(isOpen), [isOpen]);
  const isTyped = Boolean(onChangeText || onSubmitEditing) && !highLightedText;

  return (
    <Box
      zIndex={isOpen ? 1 : undefined}
      onLayout={(event) => setWidth(event.nativeEvent.layout.width)}
    >
      <PressableContainer
        // The field itself is what the keyboard and readers get to.
        accessible={false}
        onPress={isTyped ? () => input.current?.focus() : undefined}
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
          searchBarBackgroundColor ?? (isFocused ? focusBackgroundColor : backgroundColor)
        }
        style={isTyped && styles.frame}
      >
        {isEnlarged ? null : (
          <VANTUIcon name={icon} size="l" color={iconColor} testID={`${testID}-icon`} />
        )}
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
            accessibilityLabel={accessibilityLabel ?? placeholder}
            editable={editable}
            maxLength={maxLength}
            returnKeyType={icon === 'GenericSearch' ? 'search' : 'done'}
            autoCorrect={false}
            onChangeText={(text) => {
              list.open();
              onChangeText?.(text);
            }}
            onKeyPress={list.handleKeyPress}
            onSubmitEditing={(event) => {
              list.close();
              onSubmitEditing?.(event);
            }}
            onFocus={(event) => {
              setIsFocused(true);
              trackClick();
              onFocus?.(event);
            }}
            onBlur={(event) => {
              setIsFocused(false);
              onBlur?.(event);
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
        {isSearchLoading ? (
          <LoaderDots size={LOADER_SIZE} variant="contentTertiary" testID={`${testID}-loader`} />
        ) : null}
        {withClearInput && value !== '' ? (
          <ClearInput
            onPress={() => {
              onClearPress?.();
              input.current?.focus();
            }}
            testID={testID}
          />
        ) : null}
      </PressableContainer>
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

/** What stands in a search bar that nothing can be typed into, such as one that opens a search screen. */
const SearchBarText = (props: SearchBarProps) => {
  const { value, placeholder, highLightedText, iconColor, testID } = props;
  return (
    <Text
      variant="title-s-regular"
      color={value || highLightedText ? 'contentPrimary' : 'contentTertiary'}
      flex={1}
      minWidth={0}
      marginVertical="s"
      testID={testID}
    >
      {value || highLightedText ? value : placeholder}
      {highLightedText ? (
        <Text variant="title-s-medium" color={iconColor}>
          {highLightedText}
        </Text>
      ) : null}
    </Text>
  );
};

const styles = StyleSheet.create({
  frame: { cursor: 'auto' },
  input: { minWidth: 0, height: HEIGHT - 2, lineHeight: undefined, padding: 0 },
});
