import { Box } from 'vantu-ui/atoms/Box';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { useHapticLightPressHandler } from 'vantu-ui/haptics/hapticHooks';
import { useIsEnlarged } from 'vantu-ui/hooks/useIsEnlarged';
import type { IconName } from 'vantu-ui/icons/icons';

interface SelectorPillProps {
  icon?: IconName;
  text: string;
  /** Beside the text, or below it where there is no room; less strong. */
  detail?: string;
  /** Absent where there is nothing to choose. */
  onPress?: () => void;
  analyticsName: string;
  testID: string;
}

/** What belongs to the amount above it, and can be changed. */
export function SelectorPill(props: SelectorPillProps) {
  const { icon, text, detail, onPress, analyticsName, testID } = props;
  const isEnlarged = useIsEnlarged();
  const press = useHapticLightPressHandler(true, onPress);
  return (
    <PressableContainer
      flexDirection="row"
      alignItems="center"
      gap="xs"
      minHeight={44}
      maxWidth="100%"
      paddingVertical="tiny"
      paddingHorizontal={isEnlarged ? 's' : 'm'}
      borderRadius={22}
      backgroundColor="backgroundTertiary"
      accessibilityRole={onPress ? 'button' : undefined}
      accessibilityLabel={detail ? `${text}: ${detail}` : text}
      disabled={!onPress}
      onPress={onPress && press}
      analytics={[analyticsName]}
      testID={testID}
    >
      {icon ? <VANTUIcon name={icon} size="s" color="contentSecondary" /> : null}
      <Box
        flexDirection="row"
        flexWrap="wrap"
        alignItems="center"
        justifyContent="center"
        columnGap="xs"
        flexShrink={1}
      >
        <Text variant="title-s-bold" textAlign="center" numberOfLines={2} flexShrink={1}>
          {text}
        </Text>
        {detail ? (
          <Text variant="title-s-regular" color="contentSecondary">
            {detail}
          </Text>
        ) : null}
      </Box>
      {onPress ? <VANTUIcon name="GenericChevronDown" size="s" color="contentSecondary" /> : null}
    </PressableContainer>
  );
}
