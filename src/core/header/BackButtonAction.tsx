import type { GestureResponderEvent } from 'react-native';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { getKitString } from 'vantu-ui/strings/getKitString';
import { type HeaderNavigation, leaveScreen } from './leaveScreen';
import { PressableContainer } from './PressableContainer';

interface BackButtonActionProps {
  navigation?: HeaderNavigation;
  /** The title of the screen that a press leads back to. */
  backTitle?: string;
  onPress?: (event: GestureResponderEvent) => void;
}

const TOUCH_MARGIN = 14;

export function BackButtonAction({ navigation, backTitle, onPress }: BackButtonActionProps) {
  const goBack = navigation && (() => leaveScreen(navigation, 'go-back'));
  return (
    <PressableContainer
      flexDirection="row"
      alignItems="center"
      accessibilityLabel={getKitString('back')}
      accessibilityRole="button"
      accessibilityHint={getKitString('backHint')}
      hitSlop={TOUCH_MARGIN}
      onPress={onPress ?? goBack}
      testID="navigation-header-back-container"
    >
      <VANTUIcon
        name="UtilityCellChevronLeft"
        size="s"
        color="contentPrimary"
        testID="navigation-header-back-button"
      />
      <Text variant="title-s-medium" color="contentPrimary" paddingLeft="xs" numberOfLines={1}>
        {backTitle}
      </Text>
    </PressableContainer>
  );
}
