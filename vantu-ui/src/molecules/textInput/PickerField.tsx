/*
 * Shows a field whose whole frame is a button: FieldFrame gets the press, the role and the spoken
 * label, and the value inside is plain text on one line.
 */
import { FieldFrame } from './FieldFrame';
import { TextInputText } from './TextInputComponent';
import type { TextInputProps } from './textInputProps';

/** A field that is pressed to choose its value elsewhere. */
export function PickerField(props: TextInputProps) {
  // onPress is taken out of the rest, so that it reaches FieldFrame only as the frame's.
  const { value = '', editable = true, onPress, ...field } = props;
  const label = props.labelAccessibilityLabel ?? props.label;
  const text = `${props.leadingText ?? ''}${value}`;
  // A combobox tells true or false for aria-expanded even while isActive is undefined; with
  // another role isActive goes through as it is.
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
        {...(!value && { color: 'contentQuaternary' })}
      >
        {value || (props.alwaysShowValue ? props.placeholder : undefined)}
      </TextInputText>
    </FieldFrame>
  );
}
