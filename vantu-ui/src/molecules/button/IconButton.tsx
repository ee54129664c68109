import { PressableContainer, type PressableContainerProps } from '../../atoms/PressableContainer';
import { useDrawnPress } from '../../atoms/useDrawnPress';
import { VANTUIcon } from '../../atoms/VANTUIcon';
import type { IconName } from '../../icons/icons';
import type { ColorKey } from '../../theme/colors';
import type { IconSize } from '../../theme/iconSizes';
import { useDesignTheme } from '../../theme/useDesignTheme';

export type IconButtonProps = Omit<PressableContainerProps, 'children'> & {
  icon: IconName;
  iconColor?: ColorKey;
  /** Also the button's own size. */
  iconSize?: IconSize;
  isFlex?: boolean;
};

/** A square button of one icon. It needs an `accessibilityLabel`. */
export function IconButton(props: IconButtonProps) {
  const { icon, iconColor, iconSize = 'default', isFlex, testID, ...rest } = props;
  const press = useDrawnPress(rest.onPress, rest.disabled ?? false);
  const { width } = useDesignTheme().iconSize[iconSize];
  return (
    <PressableContainer
      width={width}
      height={width}
      flex={isFlex ? 1 : undefined}
      aspectRatio={1}
      borderRadius={8}
      borderWidth={1}
      borderColor="translucent"
      backgroundColor="translucent"
      alignItems="center"
      justifyContent="center"
      testID={testID}
      {...rest}
      onPress={press}
    >
      <VANTUIcon name={icon} color={iconColor} size={iconSize} testID={`${testID}-icon`} />
    </PressableContainer>
  );
}
