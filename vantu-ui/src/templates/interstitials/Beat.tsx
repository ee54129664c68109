import { Box } from '../../atoms/Box';
import { Spacer } from '../../atoms/Spacer';
import { Text } from '../../atoms/Text';
import { VANTUIcon } from '../../atoms/VANTUIcon';
import type { IconName } from '../../icons/icons';
import type { ColorKey } from '../../theme/colors';

export interface BeatProps {
  iconName: IconName;
  iconColor?: ColorKey;
  text: string;
  testID?: string;
}

/** One of a few short reasons side by side. */
export const Beat = ({ iconName, iconColor = 'primaryA', text, testID }: BeatProps) => (
  <Box flex={1} alignItems="center">
    <VANTUIcon name={iconName} color={iconColor} size="_tabBar" testID={`${testID}-beat-icon`} />
    <Spacer vertical="m" />
    <Text
      variant="title-xs-regular"
      color="contentSecondary"
      textAlign="center"
      numberOfLines={2}
      testID={`${testID}-beat-text`}
    >
      {text}
    </Text>
  </Box>
);
