import { Box } from '../../atoms/Box';
import { Link } from '../../atoms/Link';
import { VANTUIcon } from '../../atoms/VANTUIcon';
import { getKitString } from '../../strings/getKitString';
import { CharacterCounter } from './CharacterCounter';
import { ClearInput } from './ClearInput';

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
