import { ToastContext } from 'vantu-ui/organisms/toast/useToast';
import { CelebrationContext } from '@/core/celebrations/useCelebration';
import { SpeedBumpDialogContext } from '@/core/dialogs/useSpeedBumpDialog';
import { SuccessModalContext } from '@/core/dialogs/useSuccessModal';
import { LoaderContext } from '@/core/loader/useLoader';
import { lateProvider } from './lateProvider';

export const LateCelebrationProvider = lateProvider(CelebrationContext, () =>
  import('@/core/celebrations/CelebrationProvider').then((module) => module.CelebrationProvider),
);

export const LateLoaderProvider = lateProvider(LoaderContext, () =>
  import('@/core/loader/LoaderProvider').then((module) => module.LoaderProvider),
);

export const LateSpeedBumpDialogProvider = lateProvider(SpeedBumpDialogContext, () =>
  import('@/core/dialogs/SpeedBumpDialogProvider').then((module) => module.SpeedBumpDialogProvider),
);

export const LateSuccessModalProvider = lateProvider(SuccessModalContext, () =>
  import('@/core/dialogs/SuccessModalProvider').then((module) => module.SuccessModalProvider),
);

export const LateToastProvider = lateProvider(ToastContext, () =>
  import('vantu-ui/organisms/toast/ToastProvider').then((module) => module.ToastProvider),
);
