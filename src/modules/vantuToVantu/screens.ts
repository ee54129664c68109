/*
 * Maps route names to lazily loaded screens and their header options, in three groups. Between
 * them the groups hold the same names as VantuToVantuRoutes, so a new route needs an entry in one
 * of them as well as its params there. lazyScreen gets a loader and the name of the export to
 * take, and that name has to follow when a screen component is renamed.
 */
import { createNavigationCloseButton } from '@/core/header/headerButtons';
import { screenOptions } from '@/core/header/navigationHeader';
import { DIALOG_PAGE } from '@/core/navigation/dialogPage';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/**
 * Covers just the one navigation call used below; a header button that leads elsewhere needs this
 * widened.
 */
type WithNavigation = { navigation: { navigate: (name: 'VantuToVantuExitModal') => void } };

/**
 * Shared by both sync modals, so a change here touches both generations.
 */
const asModal = screenOptions({ presentation: 'containedModal' });
/**
 * Both sync modals are exports of this one module, so they share the loader and differ in the
 * export name alone.
 */
const loadSyncModals = () => import('./contacts/VantuToVantuSyncContactsModal');

/** Where the customer sets up paying people, and finds whom to pay. */
export const recipientScreens = {
  VantuToVantuLanding: {
    screen: lazyScreen(
      () => import('./onboarding/VantuToVantuLandingScreen'),
      'VantuToVantuLandingScreen',
    ),
  },
  VantuToVantuLandingV2: {
    screen: lazyScreen(
      () => import('./onboarding/VantuToVantuLandingScreenV2'),
      'VantuToVantuLandingScreenV2',
    ),
  },
  VantuToVantuOnboardingSyncContacts: {
    screen: lazyScreen(
      () => import('./onboarding/VantuToVantuOnboardingSyncContactsScreen'),
      'VantuToVantuOnboardingSyncContactsScreen',
    ),
    // A function, because the close button needs this screen's navigation.
    options: ({ navigation }: WithNavigation) =>
      screenOptions({
        headerRight: createNavigationCloseButton({
          // Passes no params, so the exit modal gets no isOnboardingFlow from here.
          onPress: () => navigation.navigate('VantuToVantuExitModal'),
        }),
      }),
  },
  VantuToVantuRecipientSearch: {
    screen: lazyScreen(
      () => import('./search/VantuToVantuRecipientSearchScreen'),
      'VantuToVantuRecipientSearchScreen',
    ),
    // Looks the title up when the options are asked for, not when this module loads.
    options: () => screenOptions({ title: templateTs1('vantuToVantuRecipientSearchTitle') }),
  },
  VantuToVantuSyncContactsModal: {
    screen: lazyScreen(loadSyncModals, 'VantuToVantuSyncContactsModal'),
    options: asModal,
  },
  VantuToVantuSyncContactsModalV2: {
    screen: lazyScreen(loadSyncModals, 'VantuToVantuSyncContactsModalV2'),
    options: asModal,
  },
  VantuToVantuExitModal: {
    screen: lazyScreen(() => import('./onboarding/VantuToVantuExitModal'), 'VantuToVantuExitModal'),
    options: DIALOG_PAGE,
  },
};

/** The customer's own code, and the ways in by the codes of others. */
export const qrScreens = {
  VantuToVantuReadyToUse: {
    screen: lazyScreen(
      () => import('./qr/VantuToVantuReadyToUseScreen'),
      'VantuToVantuReadyToUseScreen',
    ),
    options: { headerShown: false },
  },
  VantuToVantuScanQRCode: {
    screen: lazyScreen(
      () => import('./qr/VantuToVantuScanQRCodeScreen'),
      'VantuToVantuScanQRCodeScreen',
    ),
    options: { title: templateTs1('vantuToVantuQRCodeLabel') },
  },
  VantuToVantuLink: {
    screen: lazyScreen(() => import('./links/VantuToVantuLinkScreen'), 'VantuToVantuLinkScreen'),
  },
};

/** Where a person is paid, in both generations. They set their own headers. */
export const sendScreens = {
  VantuToVantuTransfer: {
    screen: lazyScreen(
      () => import('./send/VantuToVantuTransferScreen'),
      'VantuToVantuTransferScreen',
    ),
  },
  VantuToVantuTransferV2: {
    screen: lazyScreen(
      () => import('./send/VantuToVantuTransferScreenV2'),
      'VantuToVantuTransferScreenV2',
    ),
  },
};
