import { Component, type ComponentType, type ErrorInfo, type PropsWithChildren } from 'react';
import { Text, View } from 'react-native';
import { COLORS } from 'vantu-ui/theme/colors';
import { baseLogger } from '@/core/logger/baseLogger';
import { trackError } from '@/core/monitoring/monitoring';
import { templateTs1 } from '@/core/strings/templateTs1';
import { removeFirstPage } from '@/platform/firstPage';

const logger = baseLogger.extend('Error Boundary');

type State = { isError: boolean; ErrorScreen: ComponentType };

/** Shows the error screen in place of an app that can't be drawn, until the app is started again. */
export class ErrorBoundary extends Component<PropsWithChildren, State> {
  override state: State = { isError: false, ErrorScreen: ErrorText };

  static getDerivedStateFromError() {
    return { isError: true };
  }

  override componentDidCatch(error: Error, errorInfo: ErrorInfo) {
    const { name, message: errorMessage } = error;
    logger.error('Error while rendering App:', { name, errorMessage, errorInfo });
    trackError(errorMessage, errorInfo.componentStack || error.stack || '', 'SOURCE');
    removeFirstPage();
    this.loadErrorScreen().catch(() => {});
  }

  /** Few starts need it, so the app doesn't wait for its code; until it comes the words alone show. */
  private async loadErrorScreen() {
    const { ErrorScreen } = await import('./ErrorScreen');
    this.setState({ ErrorScreen });
  }

  override render() {
    const { isError, ErrorScreen } = this.state;
    return isError ? <ErrorScreen /> : this.props.children;
  }
}

const { backgroundPrimary, contentPrimary } = COLORS.colors;

/** The barest form of the error screen: nothing in it can fail, or need loading. */
const ErrorText = () => (
  <View style={{ flex: 1, justifyContent: 'center', backgroundColor: backgroundPrimary }}>
    <Text style={{ color: contentPrimary, textAlign: 'center' }}>
      {templateTs1('errorScreenHeader')}
    </Text>
  </View>
);
