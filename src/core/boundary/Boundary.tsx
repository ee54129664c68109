import {
  Children,
  Component,
  type ComponentType,
  type ErrorInfo,
  type PropsWithChildren,
} from 'react';
import { baseLogger } from '@/core/logger/baseLogger';
import { trackError } from '@/core/monitoring/monitoring';
import { removeFirstPage } from '@/platform/firstPage';

const logger = baseLogger.extend('Error Boundary');

type Props = PropsWithChildren<{
  /** Stands in the place of what can't be drawn. Without it, nothing does. */
  Fallback?: ComponentType;
  /** For whoever waits for what can't be drawn. */
  onFailed?: () => void;
}>;

const broken = new Set<Boundary>();

/** Keeps what can't be drawn, such as a record that lacks something, from taking along what is around it. */
export class Boundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: Error, errorInfo: ErrorInfo) {
    const { name, message: errorMessage } = error;
    logger.error('Error while rendering App:', { name, errorMessage, errorInfo });
    trackError(errorMessage, errorInfo.componentStack || error.stack || '', 'SOURCE');
    removeFirstPage();
    this.props.onFailed?.();
    broken.add(this);
  }

  override componentWillUnmount() {
    broken.delete(this);
  }

  override render() {
    const { Fallback, children } = this.props;
    if (!this.state.hasFailed) return children;
    return Fallback ? <Fallback /> : null;
  }
}

/** For whoever has read anew: all that couldn't be drawn may be by now. */
export function drawAnew() {
  const all = [...broken];
  broken.clear();
  for (const boundary of all) boundary.setState({ hasFailed: false });
}

export const eachInBoundary =
  (Fallback?: ComponentType) =>
  ({ children }: PropsWithChildren) =>
    Children.map(children, (part) => part && <Boundary Fallback={Fallback}>{part}</Boundary>);

/** What a page can do without, such as offers, and what draws nothing: where one fails, it isn't there. */
export const Extras = eachInBoundary();
