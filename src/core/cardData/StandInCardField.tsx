import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { FieldFrame } from 'vantu-ui/molecules/textInput/FieldFrame';
import { VALUE_HEIGHT } from 'vantu-ui/molecules/textInput/fieldLines';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import type { CardFieldProps } from '@/platform/cardVault/CardFieldProps';
import type { CardFieldName } from '@/platform/cardVault/cardVaultTypes';
import { StandInCardInput, type StandInCardState } from '@/platform/cardVault/StandInCardInput';
import type { VgsService } from './vgsService';

interface StandInCardFieldProps extends CardFieldProps {
  service: VgsService;
  name: CardFieldName;
}

/** Looks like every other field of the app, which it isn't: its text stays with the stand-in. */
export function StandInCardField(props: StandInCardFieldProps) {
  const { service, name, label, text, onStateChange, testID, ...frame } = props;
  const { colors, textInputVariants } = useDesignTheme();
  const input = useRef<{ focus: () => void }>(null);
  const [state, setState] = useState<StandInCardState>();
  const { isFocused = false, isEmpty = true } = state ?? {};
  const { color, ...font } = textInputVariants.defaults;
  const take = (next: StandInCardState) => {
    setState(next);
    onStateChange({ isValid: next.isValid, isFieldUnedited: next.isFieldUnedited });
  };
  return (
    <FieldFrame
      {...frame}
      label={label}
      value=""
      alwaysShowValue={!isEmpty}
      isActive={isFocused}
      isError={Boolean(state && !state.isValid && !state.isFieldUnedited)}
      dangerouslyHideTooltip
      frame={{
        onPress: () => input.current?.focus(),
        accessible: false,
        accessibilityRole: undefined,
        tabIndex: -1,
        style: styles.frame,
      }}
      testID={testID}
    >
      <StandInCardInput
        ref={input}
        backEnd={service}
        name={name}
        text={text}
        accessibilityLabel={label}
        onStateChange={take}
        style={[styles.input, font, { color: colors[color] }]}
        testID={testID}
      />
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  frame: { cursor: 'auto' },
  // The frame shows the focus.
  input: { flex: 1, minWidth: 0, height: VALUE_HEIGHT, padding: 0, outlineWidth: 0 },
});
