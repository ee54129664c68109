import { BulletinBoard } from '@/components/BulletinBoard';
import {
  useCreditCardBulletinPaymentOverdue,
  useCreditCardClosedBulletin,
  usePayLaterBulletinDelinquency,
} from './accountBulletins';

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
