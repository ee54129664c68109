import type { LogContext } from '@/core/logger/baseLogger';
import type { StepUpVerificationType } from '@/domain/vantuToVantu/endpoints';
import type { StatusArgs } from '@/domain/vantuToVantu/vantuToVantuApi';
import type { VantuToVantuTransferParams } from './getVantuToVantuTransferParams';

/** A transfer that the back end has taken, whether or not its money has moved. */
export type Payment = StatusArgs & { transfer: VantuToVantuTransferParams };

/** It waits for the sender to prove who they are. */
export type HeldPayment = Payment & {
  stepUpVerificationType: StepUpVerificationType;
  verificationId: string;
};

export type SendWork = 'sending' | 'checking' | 'canceling';

/** How far the screen has come with its payment. */
export type SendProgress =
  | { stage: 'Initial' }
  | { stage: 'Processing'; work: SendWork }
  | { stage: 'StepUp'; held: HeldPayment }
  /** Sent, or left with the back end; the screen is about to go. */
  | { stage: 'Completed' };

/** Each generation of the screen logs in its own name and manner. */
export type LogError = (message: string, error: unknown, context: LogContext) => void;
