import type { ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';

interface GallerySampleProps {
  /** The variant or state shown. */
  label: string;
  children: ReactNode;
}

/** One component in one variant or state, under its name. */
export const GallerySample = ({ label, children }: GallerySampleProps) => (
  <Box marginBottom="xl" gap="xs">
    <Text variant="body-xs-regular" color="contentTertiary">
      {label}
    </Text>
    {children}
  </Box>
);

/** Stands in for a screen, and tells what was asked for. */
export const GalleryTarget = ({ route }: { route: { name: string; params?: object } }) => (
  <Text testID="target">{`${route.name} ${JSON.stringify(route.params)}`}</Text>
);
