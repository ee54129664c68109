import type { ImageSourcePropType } from 'react-native';
import { ThemedImage } from 'vantu-ui/atoms/ThemedImage';

const WELCOME_CARD_ICON_SIZE = 124;

/** The picture on each card of the pages that welcome customers to a product. */
export const WelcomeCardIcon = ({ source }: { source: ImageSourcePropType }) => (
  <ThemedImage source={source} width={WELCOME_CARD_ICON_SIZE} height={WELCOME_CARD_ICON_SIZE} />
);
