/*
 * Chooses what stands at the right end of a field: nothing, a clear button, a chevron, a counter
 * or a word drawn as a link. The kind decides first, and showClearInputButton counts only without
 * a kind or beside a counter. The parts hold no state: value comes from the owner, and a press on
 * the clear button goes out through onClear.
 */
import { Platform } from 'react-native';
import { AnimatedBox } from '../../atoms/AnimatedBox';
import { Box } from '../../atoms/Box';
import { Link } from '../../atoms/Link';
import { PressableContainer } from '../../atoms/PressableContainer';
import { Text } from '../../atoms/Text';
import { VANTUIcon } from '../../atoms/VANTUIcon';
import { SLIDE_FROM_RIGHT } from '../../motion/motions';
import { getKitString } from '../../text/getKitString';
import type { ColorKey } from '../../theme/colors';

export type RightNodeKind = 'Chevron' | 'ChevronDown' | 'CharacterCounter' | 'Add' | 'Edit';

interface TextInputRightNodeProps {
  type?: RightNodeKind;
  showClearInputButton?: boolean;
  onClear?: () => void;
  maxLength?: number;
  value?: string;
  testID?: string;
}

export function TextInputRightNode(props: TextInputRightNodeProps) {
  const { type, showClearInputButton, onClear, maxLength, value, testID } = props;
  switch (type) {
    // The hint goes with a button that stands alone; the one beside a counter has none.
    case undefined:
      return showClearInputButton ? (
        <ClearInput
          accessibilityHint={getKitString('clearHint')}
          onPress={onClear}
          testID={testID}
        />
      ) : null;
    case 'Chevron':
      return (
        <VANTUIcon
          name="UtilityCellChevronRight"
          size="xs"
          color="gray300"
          testID={`${testID}-chevron-icon`}
        />
      );
    case 'ChevronDown':
      return (
        <VANTUIcon
          name="UtilityCellChevronDown"
          size="xs"
          color="gray300"
          testID={`${testID}-chevron-down-icon`}
        />
      );
    case 'CharacterCounter': {
      // Neither an undefined nor a zero limit draws a counter, and then the clear button is left
      // out too, even if asked for.
      if (!maxLength) return null;
      const counter = <CharacterCounter value={value} maxLength={maxLength} testID={testID} />;
      if (!showClearInputButton) return counter;
      return (
        <Box flexDirection="row" alignItems="center">
          {counter}
          <Box marginLeft="s">
            <ClearInput onPress={onClear} testID={testID} />
          </Box>
        </Box>
      );
    }
    // The kind itself is passed as the label, so renaming one here changes the link's text as
    // well.
    case 'Add':
    case 'Edit':
      // The press goes to the field, which says what it does by itself.
      return (
        <Link
          label={type}
          variant="title-s-medium"
          accessibilityRole="none"
          pointerEvents="none"
          testID={`${testID}-link`}
        />
      );
  }
}

interface CharacterCounterProps {
  value?: string;
  maxLength: number;
  testID?: string;
}

/**
 * The length is in UTF-16 units, so an emoji may count as two. The colour changes at the limit
 * exactly: with maxLength 4, four units give accentE, while three or five give contentSecondary.
 */
export const CharacterCounter = ({ value = '', maxLength, testID }: CharacterCounterProps) => (
  <Text
    variant="title-xs-regular"
    color={value.length === maxLength ? 'accentE' : 'contentSecondary'}
    testID={`${testID}-character-counter`}
  >
    {`${value.length}/${maxLength}`}
  </Text>
);

interface ClearInputProps {
  onPress?: () => void;
  accessibilityHint?: string;
  color?: ColorKey;
  testID?: string;
}

/**
 * Widens the area that takes a touch by 14 on each side, so by 28 in width and in height, without
 * moving anything.
 */
const TOUCH_MARGIN = 14;
/** Who types the next field's text after Tab would type it here; the keyboard empties a field by itself. */
const OUT_OF_TAB_ORDER = { tabIndex: -1 } as const;

export const ClearInput = (props: ClearInputProps) => (
  <AnimatedBox entering={SLIDE_FROM_RIGHT} disabledExiting>
    <PressableContainer
      onPress={props.onPress}
      accessibilityRole="button"
      accessibilityLabel={getKitString('clear')}
      accessibilityHint={props.accessibilityHint}
      alignItems="center"
      justifyContent="center"
      hitSlop={TOUCH_MARGIN}
      {...(Platform.OS === 'web' && OUT_OF_TAB_ORDER)}
      testID={`${props.testID}-clear-button`}
    >
      <VANTUIcon
        name="GenericCloseCircle"
        color={props.color ?? 'contentTertiary'}
        testID={`${props.testID}-clear-icon`}
      />
    </PressableContainer>
  </AnimatedBox>
);
