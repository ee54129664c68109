import { useRef, useState } from 'react';
import { StyleSheet, type TextStyle } from 'react-native';
import { useAccessibilityAnnouncement } from 'vantu-ui/accessibility/AnnouncementContext';
import { Text } from 'vantu-ui/atoms/Text';
import { FieldFrame, VALUE_HEIGHT } from 'vantu-ui/molecules/textInput/FieldFrame';
import { useFocusDelay } from 'vantu-ui/molecules/textInput/useFocusDelay';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { isNonProdWithWiremockPort } from '@/core/settings/environment';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CardFieldName, CardFieldProps } from '@/platform/cardVault/cardVaultTypes';
import { nativeCardField } from '@/platform/cardVault/nativeCardField';
import { StandInCardInput, type StandInCardState } from '@/platform/cardVault/StandInCardInput';
import type { VgsFormField, VgsService } from './vgsService';
import './strings';

/** A form uses the fields of the back end that it is sent to. */
export const VGSCardTextField = createCardTextField('ZARROW', 'CARD_NUMBER');
export const VGSExpDateTextField = createCardTextField('ZARROW', 'CARD_EXPIRY');
export const VGSCvcTextField = createCardTextField('ZARROW', 'CARD_CVC');

export const VGSHaldenCardTextField = createCardTextField('HALDEN', 'CARD_NUMBER');
export const VGSHaldenExpDateTextField = createCardTextField('HALDEN', 'CARD_EXPIRY');
export const VGSHaldenCvcTextField = createCardTextField('HALDEN', 'CARD_CVC');

export const VGSTokensCvcTextField = createCardTextField('TOKENS', 'CARD_CVC');

/** A field whose text goes from the vault's software to one back end. */
function createCardTextField(service: VgsService, name: VgsFormField) {
  const NativeField = nativeCardField(service, name);
  if (NativeField) return NativeField;
  return (props: CardFieldProps) =>
    isNonProdWithWiremockPort() ? (
      <StandInCardField {...props} service={service} name={name} />
    ) : (
      <Text variant="title-xs-regular" color="contentTertiary" testID={props.testID}>
        {templateTs1('cardFieldUnavailable')}
      </Text>
    );
}

interface StandInCardFieldProps extends CardFieldProps {
  service: VgsService;
  name: CardFieldName;
}

/** Looks like every other field of the app, which it isn't: its text stays with the stand-in. */
function StandInCardField(props: StandInCardFieldProps) {
  const { service, name, label, text, autoFocusWithDelay, onStateChange, testID, ...frame } = props;
  const { colors, textInputVariants } = useDesignTheme();
  const input = useRef<{ focus: () => void }>(null);
  useFocusDelay(input, autoFocusWithDelay);
  const [state, setState] = useState<StandInCardState>();
  const { isFocused = false, isEmpty = true } = state ?? {};
  const { color, ...font } = textInputVariants.defaults;
  const take = (next: StandInCardState) => {
    setState(next);
    const { isFocused: _, ...told } = next;
    onStateChange(told);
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
        style={[styles.input, WITHOUT_RING, font, { color: colors[color] }]}
        testID={testID}
      />
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  frame: { cursor: 'auto' },
  input: { flex: 1, minWidth: 0, height: VALUE_HEIGHT, padding: 0 },
});

/** The frame shows the focus. Phones don't know the browser's word for it. */
const WITHOUT_RING = { outlineStyle: 'none' } as unknown as TextStyle;

interface VGSFieldErrorProps {
  errorText: string;
  showError: boolean;
  testID?: string;
}

/** The line under a card field that says what is wrong with it. */
export function VGSFieldError({ errorText, showError, testID }: VGSFieldErrorProps) {
  useAccessibilityAnnouncement({ stringToAnnounce: errorText, shouldAnnounce: showError });
  if (!showError) return null;
  return (
    <Text
      variant="title-xs-regular"
      color="accentE"
      marginTop="xs"
      marginHorizontal="s"
      testID={testID}
    >
      {errorText}
    </Text>
  );
}
