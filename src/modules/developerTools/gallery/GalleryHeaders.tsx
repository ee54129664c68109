/*
 * Shows the single word “soon” and takes no props.
 */
import { Text } from 'vantu-ui/atoms/Text';

export const GalleryHeaders = () => <Text>soon</Text>;
