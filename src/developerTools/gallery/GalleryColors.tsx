import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';

export function GalleryColors() {
  const { colors } = useDesignTheme();
  return (
    <Box flexDirection="row" flexWrap="wrap" gap="xs">
      {(Object.keys(colors) as ColorKey[]).map((key) => (
        <Box key={key} width={118} gap="tiny">
          <Box
            height={40}
            borderRadius={8}
            borderWidth={1}
            borderColor="borderSecondary"
            backgroundColor={key}
          />
          <Text variant="body-micro-regular" color="contentTertiary" numberOfLines={1}>
            {key}
          </Text>
        </Box>
      ))}
    </Box>
  );
}
