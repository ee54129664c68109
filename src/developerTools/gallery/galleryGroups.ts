import { type ComponentType, lazy } from 'react';

/** What a group can't take from the floors below, as only the app puts it together. */
export interface GalleryGroupProps {
  moveMoneyStack: ComponentType;
}

type Group = ComponentType<GalleryGroupProps>;

const group = <Name extends string>(name: Name, load: () => Promise<Record<Name, Group>>) =>
  lazy(() => load().then((module) => ({ default: module[name] })));

/** Every group of components in the gallery: one file and one line each, in alphabetical order. */
export const GALLERY_GROUPS: Record<string, Group> = {
  AccountIcons: group('GalleryAccountIcons', () => import('./GalleryAccountIcons')),
  AccountRecovery: group('GalleryAccountRecovery', () => import('./GalleryAccountRecovery')),
  AddressDialogs: group('GalleryAddressDialogs', () => import('./GalleryAddressDialogs')),
  AddressForms: group('GalleryAddressForms', () => import('./GalleryAddressForms')),
  AmountFields: group('GalleryAmountFields', () => import('./GalleryAmountFields')),
  Amounts: group('GalleryAmounts', () => import('./GalleryAmounts')),
  AuthForOnboarding: group('GalleryAuthForOnboarding', () => import('./GalleryAuthForOnboarding')),
  Banking: group('GalleryBanking', () => import('./GalleryBanking')),
  Buttons: group('GalleryButtons', () => import('./GalleryButtons')),
  Calendars: group('GalleryCalendars', () => import('./GalleryCalendars')),
  CardData: group('GalleryCardData', () => import('./GalleryCardData')),
  Cards: group('GalleryCards', () => import('./GalleryCards')),
  Carousels: group('GalleryCarousels', () => import('./GalleryCarousels')),
  CashControl: group('GalleryCashControl', () => import('./GalleryCashControl')),
  Celebrations: group('GalleryCelebrations', () => import('./GalleryCelebrations')),
  Cells: group('GalleryCells', () => import('./GalleryCells')),
  Charts: group('GalleryCharts', () => import('./GalleryCharts')),
  ChartStates: group('GalleryChartStates', () => import('./GalleryChartStates')),
  Checkmarks: group('GalleryCheckmarks', () => import('./GalleryCheckmarks')),
  CodeInputs: group('GalleryCodeInputs', () => import('./GalleryCodeInputs')),
  Colors: group('GalleryColors', () => import('./GalleryColors')),
  Comparisons: group('GalleryComparisons', () => import('./GalleryComparisons')),
  Copy: group('GalleryCopy', () => import('./GalleryCopy')),
  Crewline: group('GalleryCrewline', () => import('./GalleryCrewline')),
  CrossSell: group('GalleryCrossSell', () => import('./GalleryCrossSell')),
  Dialogs: group('GalleryDialogs', () => import('./GalleryDialogs')),
  Disclaimers: group('GalleryDisclaimers', () => import('./GalleryDisclaimers')),
  DiscoverCards: group('GalleryDiscoverCards', () => import('./GalleryDiscoverCards')),
  FinancialDevices: group('GalleryFinancialDevices', () => import('./GalleryFinancialDevices')),
  Gradients: group('GalleryGradients', () => import('./GalleryGradients')),
  Headers: group('GalleryHeaders', () => import('./GalleryHeaders')),
  Home: group('GalleryHome', () => import('./GalleryHome')),
  HomeAddress: group('GalleryHomeAddress', () => import('./GalleryHomeAddress')),
  Icons: group('GalleryIcons', () => import('./GalleryIcons')),
  IdentityCheck: group('GalleryIdentityCheck', () => import('./GalleryIdentityCheck')),
  IdentityInputs: group('GalleryIdentityInputs', () => import('./GalleryIdentityInputs')),
  Interstitials: group('GalleryInterstitials', () => import('./GalleryInterstitials')),
  InterstitialTemplates: group(
    'GalleryInterstitialTemplates',
    () => import('./GalleryInterstitialTemplates'),
  ),
  Layers: group('GalleryLayers', () => import('./GalleryLayers')),
  Layouts: group('GalleryLayouts', () => import('./GalleryLayouts')),
  Links: group('GalleryLinks', () => import('./GalleryLinks')),
  Lists: group('GalleryLists', () => import('./GalleryLists')),
  Loaders: group('GalleryLoaders', () => import('./GalleryLoaders')),
  OnboardingOutcomes: group(
    'GalleryOnboardingOutcomes',
    () => import('./GalleryOnboardingOutcomes'),
  ),
  PageIndicators: group('GalleryPageIndicators', () => import('./GalleryPageIndicators')),
  PaymentCards: group('GalleryPaymentCards', () => import('./GalleryPaymentCards')),
  PlanTopUp: group('GalleryPlanTopUp', () => import('./GalleryPlanTopUp')),
  Popovers: group('GalleryPopovers', () => import('./GalleryPopovers')),
  Pressables: group('GalleryPressables', () => import('./GalleryPressables')),
  Progress: group('GalleryProgress', () => import('./GalleryProgress')),
  Rows: group('GalleryRows', () => import('./GalleryRows')),
  Search: group('GallerySearch', () => import('./GallerySearch')),
  Session: group('GallerySession', () => import('./GallerySession')),
  SharedPieces: group('GallerySharedPieces', () => import('./GallerySharedPieces')),
  Sheets: group('GallerySheets', () => import('./GallerySheets')),
  Skeletons: group('GallerySkeletons', () => import('./GallerySkeletons')),
  StackHeaders: group('GalleryStackHeaders', () => import('./GalleryStackHeaders')),
  SupportChat: group('GallerySupportChat', () => import('./GallerySupportChat')),
  Tasks: group('GalleryTasks', () => import('./GalleryTasks')),
  Text: group('GalleryText', () => import('./GalleryText')),
  TextInputs: group('GalleryTextInputs', () => import('./GalleryTextInputs')),
  Toasts: group('GalleryToasts', () => import('./GalleryToasts')),
  Transactions: group('GalleryTransactions', () => import('./GalleryTransactions')),
};
