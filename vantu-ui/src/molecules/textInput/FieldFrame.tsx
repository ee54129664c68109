import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from '../../atoms/Box';
import Checkmark from '../../atoms/Checkmark';
import type { PressableContainerProps } from '../../atoms/PressableContainer';
import { FloatingLabel } from './FloatingLabel';
import { ROOM_HEIGHT, VALUE_HEIGHT } from './fieldLines';
import { SelectedOptionAnnouncer } from './SelectedOptionAnnouncer';
import { TextInputBox } from './TextInputBox';
import { TextInputText } from './TextInputComponent';
import { TextInputRightNode } from './TextInputRightNode';
import { TextInputTooltip } from './TextInputTooltip';
import type { FieldProps } from './textInputProps';

interface FieldFrameProps extends Omit<FieldProps, 'onPress'> {
  value: string;
  maxLength?: number;
  isDisabled?: boolean;
  tooltipID?: string;
  /** What a press on the frame does, and what it says it is. */
  frame: PressableContainerProps;
  testID?: string;
  /** The text typed or chosen. */
  children: ReactNode;
}

export function FieldFrame(props: FieldFrameProps) {
  const { value, label, leadingText, isActive, isError, isDisabled, testID, children } = props;
  const showsValue = Boolean(value || isActive || props.alwaysShowValue);
  const textVariant = isDisabled ? 'disabled' : props.variant;
  return (
    <Box flex={props.flex} style={props.style}>
      <TextInputBox
        variant={props.textInputBoxVariant}
        isFocused={isActive}
        isError={isError}
        isDisabled={isDisabled}
        gap="xs"
        {...(props.backgroundColor && { backgroundColor: props.backgroundColor })}
        {...props.frame}
      >
        {props.checkBoxOnChange && (
          <Checkmark
            selected={Boolean(props.checkBoxSelected)}
            onChange={props.checkBoxOnChange}
            variant={props.checkBoxVariant}
            disabled={props.checkBoxDisabled}
            analytics={props.checkBoxAnalytics ?? ['']}
            product={props.product}
            accessibilityLabel={label}
            testID={`${testID}-checkbox`}
          />
        )}
        <Box flex={1} minHeight={ROOM_HEIGHT} justifyContent="center">
          {label ? (
            <FloatingLabel
              collapsed={showsValue || Boolean(props.alwaysShowLabel)}
              textVariant={props.labelTextVariant}
              testID={`${testID}-label`}
            >
              {label}
            </FloatingLabel>
          ) : null}
          <Box
            flexDirection="row"
            alignItems="center"
            style={label ? styles.belowLabel : undefined}
          >
            {leadingText && showsValue ? (
              <TextInputText variant={textVariant}>{leadingText}</TextInputText>
            ) : null}
            {children}
          </Box>
        </Box>
        <TextInputRightNode
          type={props.rightNode}
          showClearInputButton={Boolean(value && props.onClearPress && !isDisabled)}
          onClear={props.onClearPress}
          maxLength={props.maxLength}
          value={value}
          testID={testID}
        />
      </TextInputBox>
      <TextInputTooltip {...props} nativeID={props.tooltipID} />
      {props['aria-live'] && (
        <SelectedOptionAnnouncer value={value} aria-live={props['aria-live']} />
      )}
    </Box>
  );
}

const styles = StyleSheet.create({ belowLabel: { marginTop: ROOM_HEIGHT - VALUE_HEIGHT } });
