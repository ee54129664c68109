import {
  type PropsWithChildren,
  startTransition,
  useDeferredValue,
  useEffect,
  useState,
} from 'react';
import { Boundary } from '@/core/boundary/Boundary';
import { endLaunchLink } from '@/core/links/launchLink';
import { AppNavigationContainer } from '@/core/navigation/AppNavigationContainer';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { ScreenLoading } from '@/core/navigation/ScreenLoading';
import { getLaunchArgument } from '@/core/settings/environment';
import { isStartedByLink } from '@/platform/links/systemLinks';
import { loadAfterWelcome } from './loadAfterWelcome';
import { AppFailed } from './providers/AppFailed';
import { AppProviders } from './providers/AppProviders';
import { lateComponent } from './providers/lateComponent';
import { Router } from './router/Router';
import { Startup } from './Startup';
import { SessionLoadingGuard } from './splash/SessionLoadingGuard';

const BackgroundWork = lateComponent(loadAfterWelcome, 'BackgroundWork');

/** Whoever comes by a link goes straight to its screen, which takes the code that follows links. */
const isLinkCodeLoaded = isStartedByLink() ? BackgroundWork.preload() : undefined;

function AfterLinkCode({ children }: PropsWithChildren) {
  const [isWaiting, setIsWaiting] = useState(isLinkCodeLoaded !== undefined);
  useEffect(() => {
    const goOn = () => startTransition(() => setIsWaiting(false));
    isLinkCodeLoaded?.catch(endLaunchLink).then(goOn);
  }, []);
  return isWaiting ? <ScreenLoading hasFailed={false} onRetry={() => {}} /> : children;
}

const Gallery = lazyScreen(() => loadAfterWelcome().then((module) => module.loadGallery()));
const galleryGroup = getLaunchArgument('gallery');
const isGalleryWanted = galleryGroup !== undefined;

/** What the app consists of; drawn in pieces, which only what comes after the first moment can be. */
export const App = () => useDeferredValue(true, false) && <WholeApp />;

const WholeApp = () => (
  <Boundary Fallback={AppFailed}>
    <AppProviders>
      <Startup />
      <SessionLoadingGuard>
        <AfterLinkCode>
          <AppNavigationContainer>
            {isGalleryWanted ? <Gallery group={galleryGroup} /> : <Router />}
          </AppNavigationContainer>
          <BackgroundWork />
        </AfterLinkCode>
      </SessionLoadingGuard>
    </AppProviders>
  </Boundary>
);
