import { formatContactPhoneForApi } from '@/core/format/phone';
import type { Recipient } from '@/domain/vantuToVantu/directory/recipients';
import { VANTU_TO_VANTU_TRANSFER_TYPE } from '@/domain/vantuToVantu/transferTypes';

const { InternalSend, ExternalSend } = VANTU_TO_VANTU_TRANSFER_TYPE;

type Intent = {
  /** Dollars. */
  amount: number;
  senderPocketId: string;
  senderUserId: string;
  note?: string;
};

export type VantuToVantuTransferParams = Intent & {
  recipientFirstName: string;
  recipientLastName?: string;
} & (
    | { transferType: typeof InternalSend; recipientUsername: string }
    | {
        transferType: typeof ExternalSend;
        recipientDisplayName?: string;
        recipientPhoneNumber: string;
      }
  );

export function getVantuToVantuTransferParams({
  recipient,
  ...intent
}: Intent & { recipient?: Recipient }): VantuToVantuTransferParams | undefined {
  if (!recipient) return undefined;
  if ('username' in recipient) {
    return {
      ...intent,
      transferType: InternalSend,
      recipientUsername: recipient.username,
      recipientFirstName: recipient.preferred_name,
      recipientLastName: recipient.last_name,
    };
  }
  return {
    ...intent,
    transferType: ExternalSend,
    recipientFirstName: recipient.firstName,
    recipientLastName: recipient.lastName,
    recipientDisplayName: recipient.displayName,
    recipientPhoneNumber: formatContactPhoneForApi(recipient.phoneNumber),
  };
}
