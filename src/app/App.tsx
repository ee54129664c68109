import { AppNavigationContainer } from '@/core/navigation/AppNavigationContainer';
import { AppProviders } from './providers/AppProviders';
import { ErrorBoundary } from './providers/ErrorBoundary';
import { Router } from './router/Router';
import { SessionLoadingGuard } from './splash/SessionLoadingGuard';
import { Startup } from './startup/Startup';

export const App = () => (
  <ErrorBoundary>
    <AppProviders>
      <Startup />
      <SessionLoadingGuard>
        <AppNavigationContainer>
          <Router />
        </AppNavigationContainer>
      </SessionLoadingGuard>
    </AppProviders>
  </ErrorBoundary>
);
