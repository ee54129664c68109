import type { StepUpVerificationType } from '@/domain/banking/commands/vantuToVantuSendTypes';
import type { StatusArgs } from '@/domain/vantuToVantu/vantuToVantuApi';
import type { VantuToVantuTransferParams } from './getVantuToVantuTransferParams';

/** A transfer that the back end has taken, whether or not its money has moved. */
export type Payment = StatusArgs & { transfer: VantuToVantuTransferParams };

/** It waits for the sender to prove who they are. */
export type HeldPayment = Payment & {
  stepUpVerificationType: StepUpVerificationType;
  verificationId: string;
};
