/*
 * Maps each direct deposit route to a lazily imported screen and its header options. Most options
 * are fixed, but DirectDeposit and AtomicLanding read their route params to decide how they can be
 * left. The name given to lazyScreen must match the export of the module it imports.
 */
import { closeButtonHeaderWithAction } from '@/core/header/closeButtonHeaders';
import { createNavigationCloseButton } from '@/core/header/headerButtons';
import type { HeaderNavigation } from '@/core/header/leaveScreen';
import { screenOptions } from '@/core/header/navigationHeader';
import { DISCOVER_LANDING, type LandingNavigation, landOn } from '@/core/navigation/landOn';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { DirectDepositParams, DirectDepositRoutes } from './routes';
import './strings';

interface OptionsProps {
  navigation: HeaderNavigation & LandingNavigation;
  /**
   * Kept loose because two routes with different params share this type; each options function
   * narrows them itself.
   */
  route: { params?: object };
}

/** On its own the page is only closed; within another flow it leads back to it, or out of all of it. */
function directDepositOptions({ navigation, route }: OptionsProps) {
  const { isChildFlow, isPostBankingOnboarding, goHomeTab }: DirectDepositParams =
    route.params ?? {};
  const title = templateTs1('directDepositTitle');
  // Comes first, so isPostBankingOnboarding and goHomeTab have no effect unless isChildFlow is set
  // too.
  if (!isChildFlow) return screenOptions({ title, header: closeButtonHeaderWithAction('go-back') });
  // A new account hides the way back but can still be closed. With goHomeTab set, closing lands on
  // the discover tab; without it, closing goes to the parent navigator. Any value leads to the
  // same tab, so allowing a second one in the params needs a choice here.
  return screenOptions({
    title,
    headerBackVisible: !isPostBankingOnboarding,
    headerRight: createNavigationCloseButton(
      goHomeTab
        ? { onPress: () => landOn(navigation, DISCOVER_LANDING) }
        : { navigation, navigationAction: 'go-to-parent' },
    ),
  });
}

function atomicLandingOptions({ navigation, route }: OptionsProps) {
  // A modal unless told otherwise: DirectDepositScreen passes only isChildFlow and so gets
  // 'containedModal', while isModal: false leaves the presentation undefined.
  const { isChildFlow, isModal = true }: NonNullable<DirectDepositRoutes['AtomicLanding']> =
    route.params ?? {};
  const presentation = isModal ? ('containedModal' as const) : undefined;
  if (!isChildFlow) {
    return screenOptions({ presentation, header: closeButtonHeaderWithAction('go-back') });
  }
  // Within a flow, closing pops to the top of the stack, unlike the DirectDeposit page, which goes
  // to the parent.
  return screenOptions({
    presentation,
    headerRight: createNavigationCloseButton({ navigation, navigationAction: 'pop-to-top' }),
  });
}

/** Direct deposit, and the numbers of the customer's accounts. */
export const directDepositScreens = {
  DirectDeposit: {
    screen: lazyScreen(() => import('./DirectDepositScreen'), 'DirectDepositScreen'),
    options: directDepositOptions,
  },
  DirectDepositSendPDFForm: {
    screen: lazyScreen(
      () => import('./form/DirectDepositSendPDFFormScreen'),
      'DirectDepositSendPDFFormScreen',
    ),
    // A function, so that the title is looked up when the options are asked for and not while this
    // module loads.
    options: () => screenOptions({ title: templateTs1('directDepositFormTitle') }),
  },
  AtomicLanding: {
    screen: lazyScreen(() => import('./switching/AtomicLanding'), 'AtomicLanding'),
    options: atomicLandingOptions,
  },
  SetupDirectDepositSwitchScreen: {
    screen: lazyScreen(
      () => import('./switching/SetupDirectDepositSwitchScreen'),
      'SetupDirectDepositSwitchScreen',
    ),
    options: () => screenOptions({ headerShown: false, animation: 'slide_from_bottom' }),
  },
  AccountNumbers: {
    screen: lazyScreen(() => import('./AccountNumbersScreen'), 'AccountNumbersScreen'),
    options: () => screenOptions({ title: templateTs1('navigationProfileAccountNumbersTitle') }),
  },
};
