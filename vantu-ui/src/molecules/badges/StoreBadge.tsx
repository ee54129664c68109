import { Linking } from 'react-native';
import { Box } from '../../atoms/Box';
import { PressableContainer } from '../../atoms/PressableContainer';
import { Text } from '../../atoms/Text';
import { VANTUIcon } from '../../atoms/VANTUIcon';
import type { IconName } from '../../icons/icons';
import { BADGE_BORDER } from './badgeBorder';

interface StoreBadgeProps {
  icon: IconName;
  caption: string;
  name: string;
  link?: string;
  /** How the store is named in reports. */
  store: string;
  testID: string;
}

/** Leads to one store's page of the app, outside the app. */
export function StoreBadge({ icon, caption, name, link, store, testID }: StoreBadgeProps) {
  const openStore = () => {
    // A device without the store has nothing to open.
    if (link) Linking.openURL(link).catch(() => {});
  };
  return (
    <PressableContainer
      accessibilityRole="link"
      accessibilityLabel={`${caption} ${name}`}
      analytics={['AppStoreBadge', { store }]}
      onPress={openStore}
      flexDirection="row"
      alignItems="center"
      gap="xs"
      height={44}
      paddingHorizontal="s"
      borderRadius={10}
      borderWidth={1}
      style={BADGE_BORDER}
      backgroundColor="black"
      testID={testID}
    >
      <VANTUIcon name={icon} size="l" color="white" />
      <Box>
        <Text fontSize={10} lineHeight={12} color="white">
          {caption}
        </Text>
        <Text variant="title-s-medium" lineHeight={20} color="white">
          {name}
        </Text>
      </Box>
    </PressableContainer>
  );
}
