/*
 * Renders a field in one of two forms: given onPress it is pressed like a button, otherwise it is
 * typed in. Both fill the same FieldFrame, and the value belongs to the owner: typing goes out
 * through the handlers in props and comes back as value. The typed form keeps state of its own
 * about focus, the last Enter and the error present when focus came; from these it decides whether
 * an error is read with the field or left to be announced by itself.
 */
import { useId, useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { useClickTrack } from '../../analytics/AnalyticsContext';
import { useForwardRef } from '../../hooks/useForwardRef';
import { getKitString } from '../../text/getKitString';
import { useDesignTheme } from '../../theme/useDesignTheme';
import { FieldFrame, VALUE_HEIGHT } from './FieldFrame';
import {
  getCursorColorProps,
  TextInputRestyleComponent,
  TextInputText,
} from './TextInputComponent';
import type { TextInputProps } from './textInputProps';
import { useFocusDelay } from './useFocusDelay';

/** A framed field with a label, its value, a line under it and what its right end offers. */
export const BaseTextInput = (props: TextInputProps) =>
  props.onPress ? <PickerField {...props} /> : <TypedField {...props} />;

/** The field that screens use. */
export { BaseTextInput as TextInput };

/** A field that is typed in. */
function TypedField(props: TextInputProps) {
  const { value = '', editable = true, isActive, isError, onClearPress, placeholder } = props;
  const { colors } = useDesignTheme();
  const [isFocused, setFocused] = useState(false);
  // A new object for each Enter, so that a second press with the same value still differs by
  // identity from the first; TextInputTooltip compares it that way to say an error again.
  const [entered, setEntered] = useState<{ value: string }>();
  // One that comes later is said by itself: the field would say it once more.
  const [errorOnFocus, setErrorOnFocus] = useState<string>();
  // Focused with 'Too short' already there, the field keeps its description and this is false.
  // Should the error become 'No digits' meanwhile, it is true, and aria-describedby is dropped
  // until the focus goes.
  const isErrorNews = isFocused && isError && props.tooltip !== errorOnFocus;
  const input = useForwardRef(props.ref);
  const tooltipID = useId();
  const trackClick = useClickTrack(props.analytics);
  // Elsewhere nobody would know which field is meant.
  const wordlessError = isFocused && !value.trim() ? getKitString('required') : undefined;
  // The browser's own way of it goes unheard.
  const entersItself = Platform.OS === 'web' && props.autoFocus;
  // With autoFocus in a browser the input's own autoFocus is switched off below, so that just this
  // hook gives the focus. autoFocusWithDelay, where set, comes first, even as false.
  useFocusDelay(input, props.autoFocusWithDelay ?? entersItself);
  const focus = () => input.current?.focus();
  // The value isn't touched here: emptying it is the owner's part.
  const clear = () => {
    onClearPress?.();
    focus();
  };
  const description = {
    accessibilityLabel: props.labelAccessibilityLabel ?? props.label ?? placeholder,
    'aria-describedby': props.tooltip && !isErrorNews ? tooltipID : undefined,
    'aria-disabled': !editable,
    'aria-invalid': isError,
  };
  // Pressing the frame only hands the focus on; it is no accessible element and no Tab stop
  // itself, so the input isn't met twice.
  return (
    <FieldFrame
      {...props}
      value={value}
      isActive={isFocused || isActive}
      isDisabled={!editable}
      onClearPress={onClearPress && clear}
      tooltipID={tooltipID}
      entered={entered}
      wordlessError={wordlessError}
      frame={{
        onPress: focus,
        accessible: false,
        accessibilityRole: undefined,
        tabIndex: -1,
        style: styles.frame,
      }}
    >
      <TextInputRestyleComponent
        placeholderTextColor={colors.contentQuaternary}
        {...getCursorColorProps(props)}
        {...description}
        // The platform's input takes no notice of what the field around it draws.
        {...props}
        autoFocus={props.autoFocus && !entersItself}
        ref={input}
        value={value}
        placeholder={isFocused || props.alwaysShowValue ? placeholder : undefined}
        variant={editable ? props.variant : 'disabled'}
        backgroundColor={undefined}
        flex={1}
        aria-live="off"
        onFocus={(event) => {
          setFocused(true);
          // A hint isn't kept: if its text turns into an error later, that is still news.
          setErrorOnFocus(isError ? props.tooltip : undefined);
          trackClick();
          props.onFocus?.(event);
        }}
        onBlur={(event) => {
          setFocused(false);
          props.onBlur?.(event);
        }}
        onSubmitEditing={(event) => {
          setEntered({ value });
          props.onEnterKeyPress?.();
          props.onSubmitEditing?.(event);
        }}
        style={styles.input}
      />
    </FieldFrame>
  );
}

/** A field that is pressed to choose its value elsewhere. */
function PickerField(props: TextInputProps) {
  const { value = '', editable = true, onPress, ...field } = props;
  const label = props.labelAccessibilityLabel ?? props.label;
  // With leadingText '+1 ' and value '555' this gives '+1 555'; the frame says it after the label,
  // as in 'Name, Ada'.
  const text = `${props.leadingText ?? ''}${value}`;
  const role = props.boxAccessibilityRole ?? 'button';
  return (
    <FieldFrame
      {...field}
      value={value}
      isDisabled={!editable}
      frame={{
        onPress,
        analytics: props.analytics,
        disabled: !editable,
        accessibilityRole: role,
        accessibilityLabel: props.accessibilityLabel ?? [label, text].filter(Boolean).join(', '),
        accessibilityHint: props.accessibilityHint,
        accessibilityState: { disabled: !editable },
        'aria-expanded': role === 'combobox' ? Boolean(props.isActive) : props.isActive,
        ...(props.openListID && { 'aria-controls': props.openListID }),
        pointerEvents: props.pointerEvents,
        testID: props.testID,
      }}
    >
      <TextInputText
        variant={editable ? props.variant : 'disabled'}
        numberOfLines={1}
        // Typed text doesn't scale either.
        allowFontScaling={false}
        {...(!value && { color: 'contentQuaternary' })}
      >
        {value || (props.alwaysShowValue ? props.placeholder : undefined)}
      </TextInputText>
    </FieldFrame>
  );
}

/**
 * Without minWidth 0 a browser keeps an input from shrinking below its own width, which could push
 * the right end out of a narrow frame.
 */
const styles = StyleSheet.create({
  frame: { cursor: 'auto' },
  input: { minWidth: 0, height: VALUE_HEIGHT, lineHeight: undefined, padding: 0 },
});
