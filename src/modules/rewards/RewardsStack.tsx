import { closeButtonHeaderWithAction } from '@/core/header/closeButtonHeaders';
import { screenOptions } from '@/core/header/navigationHeader';
import { makeStack } from '@/core/navigation/makeStack';
import { templateTs1 } from '@/core/strings/templateTs1';
import { HowToSaveMoreScreen } from './lifetime/HowToSaveMoreScreen';
import {
  HowToSaveMoreButton,
  ValueShowcaseTransactionsScreen,
} from './lifetime/ValueShowcaseTransactionsScreen';
import { RewardsOffersScreen } from './offers/RewardsOffersScreen';
import { TileRewardsDetailsScreen } from './offers/TileRewardsDetailsScreen';
import type { RewardsRoutes } from './routes';
import './lifetime/strings';
import './strings';
import { UpsideRewardsDetailsModal } from './upside/UpsideRewardsDetailsModal';
import { UpsideRewardsScreen } from './upside/UpsideRewardsScreen';

const modal = screenOptions({
  title: ' ',
  animation: 'slide_from_bottom',
  header: closeButtonHeaderWithAction('go-back'),
});

/** Cash back: at shops, and at places nearby. */
export const RewardsStack = makeStack<RewardsRoutes>({
  RewardsOffersScreen,
  VantuTap: RewardsOffersScreen,
  TileRewardsDetailsScreen,
  UpsideRewardsScreen: {
    screen: UpsideRewardsScreen,
    options: { title: templateTs1('upsideRewardsTitle') },
  },
  UpsideRewardsDetailsModal: { screen: UpsideRewardsDetailsModal, options: modal },
  ValueShowcaseTransactions: {
    screen: ValueShowcaseTransactionsScreen,
    options: {
      title: templateTs1('lifetimeRewardsTransactionsHeader'),
      headerRight: HowToSaveMoreButton,
    },
  },
  HowToSaveMore: HowToSaveMoreScreen,
  GasRewardsDetails: { screen: UpsideRewardsDetailsModal, options: modal },
});
