import { ThemedImage } from 'vantu-ui/atoms/ThemedImage';
import { useThemedWindowDimensions } from 'vantu-ui/hooks/useThemedWindowDimensions';

/** Each with the share of the window's height that it takes. */
const PICTURES = {
  approved: {
    source: require('../../../../assets/images/onboarding/approved.webp'),
    share: 0.4,
  },
  storeCard: {
    source: require('../../../../assets/images/onboarding/storeCard.webp'),
    share: 0.25,
  },
};

/** A picture that decorates a page. */
export function Illustration({ name }: { name: keyof typeof PICTURES }) {
  const { height } = useThemedWindowDimensions();
  const { source, share } = PICTURES[name];
  return (
    <ThemedImage
      source={source}
      width="100%"
      height={height * share}
      resizeMode="contain"
      aria-hidden
    />
  );
}
