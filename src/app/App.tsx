import { AppNavigationContainer } from '@/core/navigation/AppNavigationContainer';
import { AppProviders } from './providers/AppProviders';
import { ErrorBoundary } from './providers/ErrorBoundary';
import { lateComponent } from './providers/lateComponent';
import { Router } from './router/Router';
import { SessionLoadingGuard } from './splash/SessionLoadingGuard';
import { Startup } from './startup/Startup';

const BackgroundWork = lateComponent(() =>
  import('./router/BackgroundWork').then((module) => module.BackgroundWork),
);

export const App = () => (
  <ErrorBoundary>
    <AppProviders>
      <Startup />
      <SessionLoadingGuard>
        <AppNavigationContainer>
          <Router />
        </AppNavigationContainer>
        <BackgroundWork />
      </SessionLoadingGuard>
    </AppProviders>
  </ErrorBoundary>
);
