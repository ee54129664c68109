import { useState } from 'react';
import { Link } from 'vantu-ui/atoms/Link';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { useModal } from '@/core/hooks/useModal';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { type BankingPocket, OwnerRelation, type PocketMember } from '@/domain/banking/endpoints';
import { getMemberName, mapActionTypeForMember } from './memberActions';
import { UnshareSavePocketModal } from './UnshareSavePocketModal';
import '../strings';

/** Who shares the pocket. The owner can remove the others, and these can leave. */
export function SettingsSharedSection({ pocket }: { pocket: BankingPocket }) {
  const userId = useAppSelector(selectUserId);
  // Still named while the dialog fades out.
  const [leaving, setLeaving] = useState<PocketMember>();
  const dialog = useModal();
  const imOwner = pocket.context_user_relation === OwnerRelation.Owner;
  return (
    <>
      <SectionTitle title={templateTs1('sharedPocketUsersHeader')} />
      <Card>
        {pocket.members.map((member, index) => (
          <MemberCell
            key={member.user_id}
            imOwner={imOwner}
            member={member}
            userId={userId}
            onRemovePress={(who) => {
              setLeaving(who);
              dialog.open();
            }}
            borderBottom={index < pocket.members.length - 1}
          />
        ))}
      </Card>
      <UnshareSavePocketModal
        pocket={pocket}
        member={leaving}
        isMe={leaving?.user_id === userId}
        isVisible={dialog.isVisible}
        onClose={dialog.close}
      />
    </>
  );
}

interface MemberCellProps {
  imOwner: boolean;
  member: PocketMember;
  /** Of who looks at it. */
  userId: string;
  onRemovePress: (member: PocketMember) => void;
  borderBottom: boolean;
}

function MemberCell({ imOwner, member, userId, onRemovePress, borderBottom }: MemberCellProps) {
  const action = mapActionTypeForMember({ imOwner, member, userId });
  const name = getMemberName(member);
  const testID = `pocket-member-${member.user_id}`;
  const isLink = action === 'remove' || action === 'leave';
  const label = templateTs1(
    action === 'remove' ? 'sharedPocketRemoveText' : 'sharedPocketLeaveText',
  );
  return (
    <SmallCell
      chevron={false}
      leftColumnPrimaryLabel={name}
      rightColumnPrimaryLabel={
        action === 'owner' ? templateTs1('sharedPocketOwnerText') : undefined
      }
      RightColumnPrimary={
        isLink ? (
          <Link
            label={label}
            accessibilityLabel={`${label}: ${name}`}
            variant="title-xs-medium"
            onPress={() => onRemovePress(member)}
            product="Savings"
            analytics={['SharedPocketMember', { action }]}
            testID={`${testID}-${action}`}
          />
        ) : undefined
      }
      accessible={false}
      borderBottom={borderBottom}
      testID={testID}
    />
  );
}
