import { PressableContainer, type PressableContainerProps } from '../../atoms/PressableContainer';
import { Text } from '../../atoms/Text';
import { VANTUIcon } from '../../atoms/VANTUIcon';
import type { IconName } from '../../icons/icons';
import type { ColorKey } from '../../theme/colors';
import type { IconSize } from '../../theme/iconSizes';

export type NavigationHeaderActionProps = Omit<PressableContainerProps, 'children'> & {
  icon: IconName;
  color?: ColorKey;
  iconSize?: IconSize;
};

export function NavigationHeaderAction(props: NavigationHeaderActionProps) {
  const { icon, color = 'contentPrimary', iconSize = 'default', testID, ...rest } = props;
  return (
    <PressableContainer accessibilityRole="button" testID={testID} {...rest}>
      <VANTUIcon name={icon} color={color} size={iconSize} testID={`${testID}-icon`} />
    </PressableContainer>
  );
}

type NavigationHeaderTextActionProps = Omit<PressableContainerProps, 'children'> & {
  text: string;
  textColor?: ColorKey;
};

export function NavigationHeaderTextAction(props: NavigationHeaderTextActionProps) {
  const { text, textColor = 'accentA', ...rest } = props;
  return (
    <PressableContainer accessibilityRole="button" {...rest}>
      <Text variant="title-s-medium" color={textColor}>
        {text}
      </Text>
    </PressableContainer>
  );
}
