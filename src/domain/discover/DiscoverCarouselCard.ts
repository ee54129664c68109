import type { ImageSourcePropType } from 'react-native';
import type { ButtonColor } from 'vantu-ui/theme/buttons/buttonColors';
import type { ColorKey } from 'vantu-ui/theme/colors';
import type { ProductName } from 'vantu-ui/theme/productNames';
import type { Target } from '@/core/navigation/Target';
import type { CardGradient } from './cardGradients';

type Analytics = readonly [event: string, properties?: Record<string, unknown>];

/** One card of a carousel on "Discover", as its hook describes it. */
export type DiscoverCarouselCard = {
  /** By which the device remembers that the customer has seen it. Cards for the same thing may share one. */
  id: string;
  analytics: Analytics;
  product?: ProductName;
  isDark?: boolean;
  brandEyebrow: BrandEyebrow;
  eyebrowColor?: ColorKey;
  header: string;
  subheader: string;
  /** A picture of the app's, or an address. */
  imageSource?: ImageSourcePropType | string;
  /** What a press on the card does beside leading to its route. */
  onPress?: () => void;
  route?: Target;
  ctaText: string;
  ctaColor?: ButtonColor;
  /** What the first button does instead of leading anywhere. */
  ctaOnPress?: () => void;
  /** Where the first button leads, if not to the card's route. */
  primaryRoute?: Target;
  secondCtaText?: string;
  /** Without it there is no second button. */
  secondaryRoute?: Target;
  gradient?: CardGradient;
  borderWidth?: number;
  /** When an experiment with this card ends. */
  highlightedUntil?: Date;
};

export type BrandEyebrow =
  | 'vantu'
  | 'vantucash'
  | 'vantucashplus'
  | 'tamlo'
  | 'tamlocash'
  | 'tamlorewards'
  | 'wallet'
  | 'creditscore'
  | 'creditbuilder'
  | 'creditcard'
  | 'cashrewardscard'
  | 'loans'
  | 'paylater'
  | 'wireless';

/** What the event of a carousel that has loaded says of its cards, the last one winning. */
export const getTrackingLoadAnalytics = (
  cards: Pick<DiscoverCarouselCard, 'analytics'>[],
): Record<string, unknown> =>
  Object.assign(
    {},
    ...cards.flatMap(({ analytics: [event, properties] }) =>
      event === 'PrequalLoanCard' || !properties ? [] : [properties],
    ),
  );
