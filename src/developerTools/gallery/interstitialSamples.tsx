import type { AnimatedInterstitialCardData } from 'vantu-ui/templates/interstitials/AnimatedInterstitialCard';
import type { SwipeItemData } from 'vantu-ui/templates/interstitials/SwipeItem';
import { GalleryDrawing } from './GalleryDrawing';
import { pulseAnimation } from './pulseAnimation';

const icon = require('../../../assets/images/icon.png');

export const CARDS: AnimatedInterstitialCardData[] = [
  {
    type: 'header',
    header: '5%',
    eyebrow: 'With every order',
    title: 'Back in points',
    description: 'Points come in the day your order is delivered.',
    testID: 'card-1',
  },
  {
    type: 'icon',
    icon: <GalleryDrawing width={124} height={124} />,
    title: 'Pay with your phone at every till',
    description: 'Show the code, and the money is paid.',
    testID: 'card-2',
  },
  { type: 'header', title: 'Nothing to pay for it, ever', testID: 'card-3' },
];

export const PAGES: SwipeItemData[] = [
  {
    SvgImageSource: GalleryDrawing,
    itemTitle: 'Put money aside',
    itemSubtitle: 'What you put aside is what you can spend. There is no interest and no debt.',
  },
  {
    animationSource: pulseAnimation,
    itemTitle: 'Spend as always',
    itemSubtitle: 'We pay each purchase off for you.',
  },
  {
    headerAboveImage: true,
    imageSource: icon,
    itemTitle: 'Watch your score grow',
    itemTitleVariant: 'title-xl-bold-corvel',
    itemSubtitle: 'Every payment is reported on time.',
  },
];

export const REASONS = [
  { id: 'data', title: 'Data that lasts the month', icon: { name: 'GenericCheckCircle' } },
  {
    id: 'number',
    title: 'Keep your number',
    subtitle: 'It moves over in a few minutes, while your old plan still works.',
    icon: {
      name: 'GenericShieldLock',
      wellColor: 'productWirelessDark',
      wellSize: 'interstitial_1',
    },
  },
] as const;

export const STEPS = ['Choose a plan', 'Scan the code', 'Switch the old plan off'].map((title) => ({
  id: title,
  testID: title,
  title,
  icon: { name: 'GenericCheck' } as const,
}));
