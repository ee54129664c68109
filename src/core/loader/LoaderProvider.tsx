import type { PropsWithChildren } from 'react';
import { FullScreenLoader } from 'vantu-ui/organisms/FullScreenLoader';
import { useHardwareBack } from 'vantu-ui/overlay/useHardwareBack';
import { LoaderContext } from './LoaderContext';
import { useLoaderOverlay } from './useLoaderOverlay';

/** The app's one full-screen loader, above every screen. */
export function LoaderProvider({ children }: PropsWithChildren) {
  const [loader, overlay] = useLoaderOverlay();
  useHardwareBack(loader.visible);
  return (
    <LoaderContext value={overlay}>
      {children}
      <FullScreenLoader
        visible={loader.visible}
        variant={loader.variant}
        headline={loader.loadingText?.title ?? ''}
        subheadline={loader.loadingText?.subtitle}
        iconName={loader.iconName}
        iconColor={loader.iconColor}
        withLoaderDots={!loader.iconName}
        testID="fullscreen-loader-backdrop"
      />
    </LoaderContext>
  );
}
