import { Component, type ErrorInfo, type PropsWithChildren } from 'react';
import { baseLogger } from '@/core/logger/baseLogger';
import { trackError } from '@/core/monitoring/trackError';
import { ErrorScreen } from './ErrorScreen';

const logger = baseLogger.extend('Error Boundary');

/** Shows the error screen in place of an app that can't be drawn, until the app is started again. */
export class ErrorBoundary extends Component<PropsWithChildren, { isError: boolean }> {
  override state = { isError: false };

  static getDerivedStateFromError() {
    return { isError: true };
  }

  override componentDidCatch(error: Error, errorInfo: ErrorInfo) {
    const { name, message: errorMessage } = error;
    logger.error('Error while rendering App:', { name, errorMessage, errorInfo });
    trackError(errorMessage, errorInfo.componentStack || error.stack || '', 'SOURCE');
  }

  override render() {
    return this.state.isError ? <ErrorScreen /> : this.props.children;
  }
}
