// Asked for by itself where the passcode is used, and then it has to be there.
import '@/core/encryption/aes';
import type { ComponentType } from 'react';

export { ToastProvider } from 'vantu-ui/organisms/toast/ToastProvider';
export { CelebrationProvider } from '@/core/celebrations/CelebrationProvider';
export { SpeedBumpDialogProvider } from '@/core/dialogs/SpeedBumpDialogProvider';
export { SuccessModalProvider } from '@/core/dialogs/SuccessModalProvider';
export { LoaderProvider } from '@/core/loader/LoaderProvider';
export { ErrorModal } from './providers/ErrorModal';
export { authScreens } from './router/authScreens';
export { BackgroundWork } from './router/BackgroundWork';

/** The root stacks, which load when they are due. */
export const rootStacks = {
  App: () => import('./router/AppStack').then((module) => module.AppStack),
  Ecom: () => import('./router/EcomStack').then((module) => module.EcomStack),
  PasscodeReturn: () =>
    import('./router/PasscodeReturnStack').then((module) => module.PasscodeReturnStack),
  PosLoanOnboarding: () =>
    import('./router/PosLoanOnboarding').then((module) => module.PosLoanOnboarding),
  PostBankingOnboarding: () =>
    import('./router/PostBankingOnboarding').then((module) => module.PostBankingOnboarding),
  WebView: () => import('@/modules/webView/WebViewStack').then((module) => module.WebViewStack),
};

/** Has what stands below the balance at hand when the customer comes there. */
export const preloadHome = () => import('./router/AppStack').then((module) => module.preloadHome());

/** The condition is written out, because the bundler then leaves the gallery out of what customers get. */
export const loadGallery: () => Promise<ComponentType<{ group?: string }>> =
  __DEV__ || process.env.EXPO_PUBLIC_APP_ENV === 'staging'
    ? () => import('./Gallery').then((module) => module.Gallery)
    : () => Promise.reject(new Error('This build has no gallery'));
