import { SpeedBumpModal } from '@/core/dialogs/SpeedBumpModal';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useBankingCommandRemovePocketMemberMutation } from '@/domain/banking/commands/pocketCommands';
import type { BankingPocket, PocketMember } from '@/domain/banking/endpoints';
import { usePocketChange } from '../changes/usePocketChange';
import { useLeavePocket } from '../useLeavePocket';
import { getMemberName } from './memberActions';
import '../strings';

interface UnshareSavePocketModalProps {
  pocket: BankingPocket;
  /** Who is about to leave. */
  member?: PocketMember;
  isMe: boolean;
  isVisible: boolean;
  onClose: () => void;
}

/** Asks before someone loses a shared pocket. */
export function UnshareSavePocketModal(props: UnshareSavePocketModalProps) {
  const { pocket, member, isMe, isVisible, onClose } = props;
  const { pocket_id, name: pocketName } = pocket;
  const { change, isBusy } = usePocketChange();
  const [removeMember] = useBankingCommandRemovePocketMemberMutation();
  const leavePocket = useLeavePocket();
  const name = member ? getMemberName(member) : '';

  async function remove() {
    if (!member) return;
    const isGone = await change(
      () => removeMember({ pocket_id, member_user_id: member.user_id }),
      isMe
        ? templateTs1('sharedPocketLeftToast', { pocketName })
        : templateTs1('sharedPocketRemovedToast', { name }),
    );
    if (!isGone) return;
    onClose();
    if (isMe) leavePocket();
  }

  return (
    <SpeedBumpModal
      isVisible={isVisible}
      product="Savings"
      header={
        isMe
          ? templateTs1('sharedPocketLeaveHeader', { pocketName })
          : templateTs1('sharedPocketRemoveHeader', { name })
      }
      subheader={templateTs1(isMe ? 'sharedPocketLeaveSubheader' : 'sharedPocketRemoveSubheader')}
      primaryButton={templateTs1(isMe ? 'sharedPocketLeaveText' : 'sharedPocketRemoveText')}
      onPrimaryPress={remove}
      isLoading={isBusy}
      secondaryButton={templateTs1('cancel')}
      secondaryButtonDisabled={isBusy}
      onSecondaryPress={onClose}
      testID="unshare-save-pocket"
    />
  );
}
