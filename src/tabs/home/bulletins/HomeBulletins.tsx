import { BulletinBoard } from '@/core/bulletins/BulletinBoard';
import { useExtraPriorityBulletins } from './useExtraPriorityBulletins';

export function HomeBulletins() {
  const { extraPriorityBulletins } = useExtraPriorityBulletins();
  return (
    <BulletinBoard
      name="HomeTab"
      extraPriorityBulletins={extraPriorityBulletins}
      testID="home-bulletin-board"
    />
  );
}
