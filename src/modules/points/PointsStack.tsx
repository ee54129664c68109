/*
 * Ties each route of the points area to its screen and header options, under names that
 * PointsRoutes types. Pages that open over others take their options from modal, which runs while
 * this module loads, so the strings import has to come first and those titles are fixed from then
 * on. Where modal gets no key it sets a blank title, because React Navigation would show the
 * route's name if there were none. The success page after redeeming has neither a back button nor
 * a back gesture, so the screen itself must offer the way onward.
 */
import { closeButtonHeaderWithAction } from '@/core/header/closeButtonHeaders';
import { screenOptions } from '@/core/header/navigationHeader';
import { makeStack } from '@/core/navigation/makeStack';
import { templateTs1 } from '@/core/strings/templateTs1';
import { DoublePointsInterstitial } from './campaigns/DoublePointsInterstitial';
import { MilPointsGiveawayInterstitial } from './campaigns/MilPointsGiveawayInterstitial';
import { PowerUpPointsInterstitial } from './campaigns/PowerUpPointsInterstitial';
import { PromoTilePointsInterstitial } from './campaigns/PromoTilePointsInterstitial';
import { ShareableBoostInterstitial } from './campaigns/ShareableBoostInterstitial';
import { TamloCashStarterBonusInterstitial } from './campaigns/TamloCashStarterBonusInterstitial';
import { PointsEntryDetailsScreen } from './entry/PointsEntryDetailsScreen';
import { PointsIconNavButton } from './home/PointsIconNavButton';
import { PointsScreen } from './home/PointsScreen';
import { PointsExplainerScreen } from './introduction/PointsExplainerScreen';
import { PointsFTUXInterstitial } from './introduction/PointsFTUXInterstitial';
import { RewardsInfoCarouselScreen } from './introduction/RewardsInfoCarouselScreen';
import { HowToRedeemPointsInterstitial } from './redeem/HowToRedeemPointsInterstitial';
import { RedeemPointsSuccessScreen } from './redeem/RedeemPointsSuccessScreen';
import { RedeemPointsTransferScreen } from './redeem/RedeemPointsTransferScreen';
import type { PointsRoutes } from './routes';
import './strings';

/** Opens over what the customer came from, and is closed back to it. */
const modal = (titleKey?: string) =>
  screenOptions({
    title: titleKey ? templateTs1(titleKey) : ' ',
    animation: 'slide_from_bottom',
    header: closeButtonHeaderWithAction('go-back'),
  });

/** What the customer has earned, and what becomes of it. */
export const PointsStack = makeStack<PointsRoutes>({
  PointsScreen: {
    screen: PointsScreen,
    // Options are a function here because the header button needs this screen's navigation object.
    // It also means that the title is looked up when the options are worked out, not when the
    // module loads as with modal.
    options: ({ navigation }) => ({
      title: templateTs1('pointsScreenTitle'),
      // React Navigation expects a function that returns the element, not the element itself, and
      // calls it when it draws the header.
      headerRight: () => <PointsIconNavButton navigation={navigation} />,
    }),
  },
  PointsFTUXInterstitial: { screen: PointsFTUXInterstitial, options: modal() },
  PointsEntryDetailsScreen: {
    screen: PointsEntryDetailsScreen,
    options: modal('pointsEntryTitle'),
  },
  PointsExplainerScreen: { screen: PointsExplainerScreen, options: modal() },
  RewardsInfoCarouselScreen: { screen: RewardsInfoCarouselScreen, options: modal() },
  HowToRedeemPointsInterstitial: { screen: HowToRedeemPointsInterstitial, options: modal() },
  RedeemPointsTransferScreen: {
    screen: RedeemPointsTransferScreen,
    options: modal('redeemPoints'),
  },
  RedeemPointsSuccessScreen: {
    screen: RedeemPointsSuccessScreen,
    options: { headerBackVisible: false, gestureEnabled: false },
  },

  PowerUpPointsInterstitial: {
    screen: PowerUpPointsInterstitial,
    options: modal(),
    recordKey: 'id',
  },
  PromoTilePointsInterstitial: { screen: PromoTilePointsInterstitial, options: modal() },
  TamloCashStarterBonusInterstitial: {
    screen: TamloCashStarterBonusInterstitial,
    options: modal(),
  },
  DoublePointsInterstitial: { screen: DoublePointsInterstitial, options: modal() },
  MilPointsGiveawayInterstitial: { screen: MilPointsGiveawayInterstitial, options: modal() },
  ShareableBoostInterstitial: { screen: ShareableBoostInterstitial, options: modal() },
});
