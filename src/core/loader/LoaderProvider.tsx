import { type PropsWithChildren, useMemo } from 'react';
import { FullScreenLoader } from 'vantu-ui/organisms/FullScreenLoader';
import { WaveLoader } from 'vantu-ui/organisms/waveLoader/WaveLoader';
import { useHardwareBack } from 'vantu-ui/overlay/useHardwareBack';
import { LoaderContext } from './LoaderContext';
import { useLoaderOverlay } from './useLoaderOverlay';
import { useWaveOverlay } from './useWaveOverlay';

/** The app's one full-screen loader and its one wave, above every screen. */
export function LoaderProvider({ children }: PropsWithChildren) {
  const [loader, loaderOverlay] = useLoaderOverlay();
  const [wave, waveOverlay] = useWaveOverlay();
  // Screens begin their requests anew when the functions change.
  const overlay = useMemo(
    () => ({ ...loaderOverlay, ...waveOverlay }),
    [loaderOverlay, waveOverlay],
  );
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
      <WaveLoader {...wave} />
    </LoaderContext>
  );
}
