import type { HeldPayment } from './Payment';

export type SendWork = 'sending' | 'checking' | 'canceling';

/** How far the screen has come with its payment. */
export type SendProgress =
  | { stage: 'Initial' }
  | { stage: 'Processing'; work: SendWork }
  | { stage: 'StepUp'; held: HeldPayment }
  /** Sent, or left with the back end; the screen is about to go. */
  | { stage: 'Completed' };
