import { PressableContainer, type PressableContainerProps } from '../../atoms/PressableContainer';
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
