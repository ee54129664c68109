/*
 * Shows a card with its last four digits, the switch for its number, the freeze control and, below
 * these, what fits its state. One isCardPanShown drives both the drawn card and the switch, so the
 * two agree. A Blocked card gets the banner and any other state the tasks: there is no branch for
 * a card that isn't activated.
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
import { type BankingDebitCard, CardState } from '@/domain/banking/debitCards';
import { BankingMyCard } from './BankingMyCard';
import { AppearingCardControls, SettlingCard } from './CardEntrance';
import { CardTasks, NewCardTracker } from './CardNextSteps';
import { FreezeCardCell } from './FreezeCardCell';
import { FrozenCardBanner } from './FrozenCardBanner';
import { TemporaryCardNotice } from './TemporaryCardNotice';
import { ToggleCardPanCell } from './ToggleCardPanCell';
import '../strings';

/** The card that the customer pays with, or has frozen. */
export function CardInUse({ card }: { card: BankingDebitCard }) {
  // Held above both the card and the switch; held in one of them, the other couldn't follow.
  const { isCardPanShown, togglePan } = useToggleCardPan();
  // Goes to both wrappers as enabled. It is asked above the branch, so its value carries over when
  // the card is frozen and one wrapper replaces the other; asked inside the branches, it would
  // start again with each change.
  const hasComeToRest = useHasComeToRest();
  return (
    <>
      <SettlingCard>
        <TemporaryCardNotice />
        <NewCardTracker onShowNumber={() => togglePan(true)} />
        <BankingMyCard card={card} isCardPanShown={isCardPanShown} />
        <Text
          variant="title-xs-medium"
          color="contentSecondary"
          textAlign="center"
          marginVertical="m"
          testID="card-details-last-four"
        >
          {templateTs1('cardDetailsLastFour', { lastFour: card.last_four })}
        </Text>
      </SettlingCard>
      <AppearingCardControls>
        <Card>
          <ToggleCardPanCell value={isCardPanShown} onValueChange={togglePan} showBottomBorder />
          <FreezeCardCell card={card} />
        </Card>
      </AppearingCardControls>
      {/* Below the switch, which stays under the customer's finger. */}
      {card.state === CardState.Blocked ? (
        <CardFreezeBulletinAnimationWrapper enabled={hasComeToRest}>
          <FrozenCardBanner />
        </CardFreezeBulletinAnimationWrapper>
      ) : (
        <CardFreezeTaskAnimationWrapper enabled={hasComeToRest}>
          <CardTasks />
        </CardFreezeTaskAnimationWrapper>
      )}
    </>
  );
}
