/*
 * Builds the navigator for the wallet's pages out of lazily loaded screens. The screens are
 * constants at module level, and the route table at the end pairs them with their options: a plain
 * title, a preset with a close button, or a preset that hides the stack's header. Titles are
 * looked up while the table is being built, that is, as this module loads, so the strings modules
 * are imported for their side effect and have to run first.
 */
import { closeButtonHeaderWithAction } from '@/core/header/closeButtonHeaders';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { makeStack } from '@/core/navigation/makeStack';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WalletRoutes } from './routes';
import '@/components/addWalletCard/strings';
import './strings';

/**
 * The string names the export to take from the loaded module, so renaming the component there
 * means changing it here as well.
 */
const WalletAddCard = lazyScreen(() => import('./addCard/WalletAddCard'), 'WalletAddCard');

/**
 * Registered below as AddCardBillingAddress, the route that the add card page opens with the
 * address to be edited.
 */
const NewCardAddress = lazyScreen(
  () => import('@/components/addWalletCard/NewCardAddressScreen'),
  'NewCardAddressScreen',
);

const WalletCardSettings = lazyScreen(
  () => import('./settings/WalletCardSettings'),
  'WalletCardSettings',
);

const WalletEditCardBillingAddress = lazyScreen(
  () => import('./settings/WalletEditCardBillingAddressScreen'),
  'WalletEditCardBillingAddressScreen',
);

/**
 * The activity list opens this with nothing but a transactionId; the page finds the payment by
 * itself.
 */
const WalletTransactionDetails = lazyScreen(
  () => import('./activity/WalletTransactionDetailsScreen'),
  'WalletTransactionDetailsScreen',
);

const WalletFTUXIntro = lazyScreen(
  () => import('./intro/WalletFTUXIntroInterstialScreen'),
  'WalletFTUXIntroInterstialScreen',
);

const WalletOnlyFTUX = lazyScreen(
  () => import('./welcome/WalletOnlyFTUXScreen'),
  'WalletOnlyFTUXScreen',
);

const WalletOnlyReferral = lazyScreen(
  () => import('./referral/WalletOnlyReferralScreen'),
  'WalletOnlyReferralScreen',
);

const WelcomeBonusDetails = lazyScreen(
  () => import('./welcomeBonus/WelcomeBonusDetailsScreenGuard'),
  'WelcomeBonusDetailsScreenGuard',
);

const WalletOffersInfo = lazyScreen(
  () => import('./offersInfo/WalletOffersInfoInterstitialScreen'),
  'WalletOffersInfoInterstitialScreen',
);

const TamloApplicationDenied = lazyScreen(
  () => import('./notApproved/TamloApplicationDeniedScreen'),
  'TamloApplicationDeniedScreen',
);

/**
 * The const assertion keeps the animation as its literal type instead of a wider string.
 * WalletOnlyFTUXScreen spreads this preset and then sets a header of its own, which wins only
 * because it comes after the spread.
 */
const INTERSTITIAL = {
  header: closeButtonHeaderWithAction('go-back'),
  animation: 'slide_from_bottom',
} as const;

/** The page brings its own. */
const OWN_HEADER = { headerShown: false, animation: 'slide_from_bottom' } as const;

/** What the wallet opens over the tabs. */
export const WalletStack = makeStack<WalletRoutes>({
  AddCardScreen: { screen: WalletAddCard, options: { title: templateTs1('walletAddCardTitle') } },
  CardSettings: {
    screen: WalletCardSettings,
    options: { title: templateTs1('walletCardSettingsTitle') },
  },
  WalletTransactionDetails: {
    screen: WalletTransactionDetails,
    options: { title: templateTs1('walletTransactionTitle') },
  },
  WalletOnlyReferral: {
    screen: WalletOnlyReferral,
    options: { title: templateTs1('walletReferralTitle') },
  },
  WalletOnlyFTUXScreen: {
    screen: WalletOnlyFTUX,
    options: {
      ...INTERSTITIAL,
      header: closeButtonHeaderWithAction('go-back', ['WalletOnlyFTUXInterstitialX']),
    },
  },
  WelcomeBonusDetails: { screen: WelcomeBonusDetails, options: INTERSTITIAL },
  WalletOffersInfoInterstitial: { screen: WalletOffersInfo, options: INTERSTITIAL },
  AddCardBillingAddress: { screen: NewCardAddress, options: OWN_HEADER },
  EditCardBillingAddress: { screen: WalletEditCardBillingAddress, options: OWN_HEADER },
  WalletFTUXIntroInterstitial: { screen: WalletFTUXIntro, options: OWN_HEADER },
  TamloApplicationDenied: { screen: TamloApplicationDenied, options: OWN_HEADER },
});
