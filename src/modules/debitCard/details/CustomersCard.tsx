/*
 * Shows the customer's card and lets its condition choose what surrounds it. isNew is asked first:
 * a card not yet activated gets other words for its last four digits, no freeze control, and
 * NotActivated below. Otherwise the freeze control is there, and WhatToDoNext shows the banner for
 * a Blocked card and the tasks for the rest. The card, the switch and the tracker share one state
 * for the number's visibility.
 */
import { Text } from 'vantu-ui/atoms/Text';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { useToggleCardPan } from '@/components/cards/faces/useToggleCardPan';
import {
  CardFreezeBulletinAnimationWrapper,
  CardFreezeTaskAnimationWrapper,
} from '@/components/cards/freeze/freezeAnimations';
import { useHasComeToRest } from '@/core/hooks/useHasComeToRest';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isUnactivated } from '@/domain/banking/debitCardSelectors';
import { type BankingDebitCard, CardState } from '@/domain/banking/debitCards';
import { BankingMyCard } from './BankingMyCard';
import { AppearingCardControls, SettlingCard } from './CardEntrance';
import { CardTasks, NewCardTracker } from './CardNextSteps';
import { FreezeCardCell } from './FreezeCardCell';
import { FrozenCardBanner } from './FrozenCardBanner';
import { NotActivated } from './NotActivated';
import { TemporaryCardNotice } from './TemporaryCardNotice';
import { ToggleCardPanCell } from './ToggleCardPanCell';
import '../strings';

/** The card that the customer pays with, or has frozen; without one, the card that is on its way. */
export function CustomersCard({ card }: { card: BankingDebitCard }) {
  // The tracker calls togglePan(true), which asks for the number to be shown whatever the present
  // state, while the switch hands over its own value.
  const { isCardPanShown, togglePan } = useToggleCardPan();
  // The border under the number's switch goes by this too: without the freeze control there is no
  // cell below to part it from.
  const isNew = isUnactivated(card);
  return (
    <>
      <SettlingCard>
        <TemporaryCardNotice />
        <NewCardTracker lastFour={card.last_four} onShowNumber={() => togglePan(true)} />
        <BankingMyCard card={card} isCardPanShown={isCardPanShown} />
        <Text
          variant="title-xs-medium"
          color="contentSecondary"
          textAlign="center"
          marginVertical="m"
          testID="card-details-last-four"
        >
          {templateTs1(isNew ? 'cardDetailsNewLastFour' : 'cardDetailsLastFour', {
            lastFour: card.last_four,
          })}
        </Text>
      </SettlingCard>
      <AppearingCardControls>
        <Card>
          <ToggleCardPanCell
            value={isCardPanShown}
            onValueChange={togglePan}
            showBottomBorder={!isNew}
          />
          {isNew ? null : <FreezeCardCell card={card} />}
        </Card>
      </AppearingCardControls>
      {isNew ? (
        <NotActivated card={card} />
      ) : (
        <WhatToDoNext isFrozen={card.state === CardState.Blocked} />
      )}
    </>
  );
}

/** Below the switch that freezes the card, which stays under the customer's finger. */
function WhatToDoNext({ isFrozen }: { isFrozen: boolean }) {
  // Freezing changes isFrozen on a WhatToDoNext that stays mounted, so this value outlives the
  // change. When a card is activated while in view, WhatToDoNext is mounted in place of
  // NotActivated and the hook starts anew.
  const hasComeToRest = useHasComeToRest();
  return isFrozen ? (
    <CardFreezeBulletinAnimationWrapper enabled={hasComeToRest}>
      <FrozenCardBanner />
    </CardFreezeBulletinAnimationWrapper>
  ) : (
    <CardFreezeTaskAnimationWrapper enabled={hasComeToRest}>
      <CardTasks />
    </CardFreezeTaskAnimationWrapper>
  );
}
