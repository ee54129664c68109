import { useRef } from 'react';
import { BulletinBoard, type BulletinBoardHandle } from '@/components/BulletinBoard';
import { useRefreshWithHome } from '@/domain/home/refreshHome';
import {
  useCreditCardBulletinPaymentOverdue,
  useCreditCardClosedBulletin,
  usePayLaterBulletinDelinquency,
} from './accountBulletins';

type HomeBulletinsProps = {
  /** What there is to say has come, be it nothing. */
  onKnown: () => void;
};

export function HomeBulletins({ onKnown }: HomeBulletinsProps) {
  const { extraPriorityBulletins } = useExtraPriorityBulletins();
  const boardRef = useRef<BulletinBoardHandle>(null);
  useRefreshWithHome(() => boardRef.current?.refresh());
  return (
    <BulletinBoard
      boardRef={boardRef}
      name="HomeTab"
      extraPriorityBulletins={extraPriorityBulletins}
      onFinished={onKnown}
      testID="home-bulletin-board"
    />
  );
}

const HOME = { displayScreens: 'HomeTab', isDismissible: false };

/** What the customer's own accounts have to say, the most urgent first. */
export function useExtraPriorityBulletins() {
  const ofCard = [useCreditCardClosedBulletin(HOME), useCreditCardBulletinPaymentOverdue(HOME)];
  const priority = ofCard.some(({ visible }) => visible) ? 2 : 1;
  const ofLoan = usePayLaterBulletinDelinquency({ ...HOME, priority });
  const extraPriorityBulletins = [...ofCard, ofLoan].flatMap(({ bulletin, visible }) =>
    visible && bulletin ? [bulletin] : [],
  );
  return {
    extraPriorityBulletins,
    hasExtraPriorityBulletins: extraPriorityBulletins.length > 0,
  };
}
