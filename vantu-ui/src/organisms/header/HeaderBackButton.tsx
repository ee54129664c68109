import type { GestureResponderEvent } from 'react-native';
import { PressableContainer } from '../../atoms/PressableContainer';
import { VANTUIcon } from '../../atoms/VANTUIcon';
import { getKitString } from '../../strings/getKitString';

interface HeaderBackButtonProps {
  onPress?: (event: GestureResponderEvent) => void;
  /** Drawn as a cross where going back closes the flow. */
  isCross?: boolean;
}

const TOUCH_MARGIN = 14;

export const HeaderBackButton = ({ onPress, isCross }: HeaderBackButtonProps) => (
  <PressableContainer
    onPress={onPress}
    accessibilityLabel={getKitString(isCross ? 'close' : 'back')}
    accessibilityHint={getKitString('backHint')}
    hitSlop={TOUCH_MARGIN}
    testID="navigation-header-back-container"
  >
    <VANTUIcon
      name={isCross ? 'GenericClose' : 'UtilityCellChevronLeft'}
      size={isCross ? 'l' : 's'}
      color="contentPrimary"
      testID="navigation-header-back-button"
    />
  </PressableContainer>
);
