import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { ICONS, type IconName } from 'vantu-ui/icons/icons';
import { GallerySample } from './GallerySample';

const SIZES = ['xs', 's', 'm', 'l', 'default', 'mxl', 'xxl', 'jumbo'] as const;

export const GalleryIcons = () => (
  <Box>
    <GallerySample label="Sizes">
      <Box flexDirection="row" alignItems="center" gap="xs">
        {SIZES.map((size) => (
          <VANTUIcon key={size} name="AccountSupport" size={size} />
        ))}
      </Box>
    </GallerySample>
    <Box flexDirection="row" flexWrap="wrap" gap="xs">
      {(Object.keys(ICONS) as IconName[]).map((name) => (
        <Box key={name} width={118} height={76} alignItems="center" gap="xs">
          <VANTUIcon name={name} color="contentPrimary" />
          <Text variant="body-micro-regular" color="contentTertiary" numberOfLines={1}>
            {name}
          </Text>
        </Box>
      ))}
    </Box>
  </Box>
);
