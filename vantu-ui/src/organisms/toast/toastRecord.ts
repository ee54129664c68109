import type { AnalyticsPair } from '../../analytics/AnalyticsContext';
import type { ToastProps } from './Toast';

/** A live toast and its place in the stack. */
export interface ToastRecord extends Omit<ToastProps, 'analytics' | 'testID'> {
  analytics?: AnalyticsPair;
  /** Milliseconds until it comes in. */
  delay?: number;
  /** From the oldest, 0, up. */
  currentIndex: number;
  toastsArrayLength: number;
}
