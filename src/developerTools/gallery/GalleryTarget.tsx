import { Text } from 'vantu-ui/atoms/Text';

/** Stands in for a screen, and tells what was asked for. */
export const GalleryTarget = ({ route }: { route: { name: string; params?: object } }) => (
  <Text testID="target">{`${route.name} ${JSON.stringify(route.params)}`}</Text>
);
