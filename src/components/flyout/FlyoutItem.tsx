import { Box } from 'vantu-ui/atoms/Box';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';

export interface FlyoutItemProps {
  labelPrimary: string;
  labelSecondary?: string;
  isSelected?: boolean;
  /** Stands in a section. */
  isChildItem?: boolean;
  isNotActive?: boolean;
  isPending?: boolean;
  isRestricted?: boolean;
  disabled?: boolean;
  onPress?: () => void;
  testID?: string;
}

export const FLYOUT_ROW_HEIGHT = 56;

/** One of the choices of a menu. */
export function FlyoutItem(props: FlyoutItemProps) {
  const {
    labelPrimary,
    labelSecondary,
    isSelected = false,
    isChildItem,
    testID,
    disabled,
    onPress,
    isRestricted,
    isNotActive,
    isPending,
  } = props;
  const { iconSize } = useDesignTheme();
  return (
    <PressableContainer
      flexDirection="row"
      alignItems="center"
      minHeight={FLYOUT_ROW_HEIGHT}
      paddingVertical="xs"
      paddingHorizontal={isChildItem ? 's' : undefined}
      backgroundColor={isChildItem ? 'backgroundSecondary' : undefined}
      accessibilityRole="button"
      accessibilityState={{ selected: isSelected, disabled }}
      disabled={disabled}
      onPress={onPress}
      testID={testID}
    >
      <Box width={iconSize.s.width} />
      <Box flex={1} paddingHorizontal="xs">
        <Text
          variant="title-s-regular"
          color={isRestricted ? 'contentTertiary' : 'contentPrimary'}
          numberOfLines={2}
        >
          {labelPrimary}
        </Text>
        {labelSecondary ? (
          <Text
            variant={isNotActive ? 'title-xs-italic' : 'title-xs-regular'}
            color={isPending ? 'contentTertiary' : 'contentSecondary'}
          >
            {labelSecondary}
          </Text>
        ) : null}
      </Box>
      {isSelected ? (
        <VANTUIcon name="GenericCheck" size="s" color="accentA" testID={`${testID}-check`} />
      ) : null}
    </PressableContainer>
  );
}
