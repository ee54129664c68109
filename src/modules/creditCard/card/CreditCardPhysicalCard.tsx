import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { SwitchCell } from 'vantu-ui/molecules/cells/SwitchCell';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CreditCardCard, CreditCardCardType } from '@/domain/creditCard/endpoints';
import { useCreditCardUserFeatures } from '@/domain/creditCard/useCreditCardAccount';
import type { CreditCardSettingsRoutes } from '../settings/routes';
import { CardDescription } from './CardDescription';
import { CreditMyCard } from './CreditMyCard';
import { useFreezeUnfreezeCard } from './useFreezeUnfreezeCard';
import './strings';

interface CreditCardPhysicalCardProps {
  card: CreditCardCard;
  cardType?: CreditCardCardType;
}

/** The card in the customer's purse. One that isn't activated yet can't be frozen or replaced. */
export const CreditCardPhysicalCard = ({ card, cardType }: CreditCardPhysicalCardProps) => (
  <>
    <CreditMyCard isCardFrozen={card.frozen} cardType={cardType} />
    <CardDescription
      lastFour={card.card_last_4}
      text={
        cardType === 'GROVANE_SPEND'
          ? templateTs1('creditCardGrovaneSpendCardDescription')
          : templateTs1('creditCardCashRewardsCardDescription')
      }
    />
    {card.active ? (
      <Card>
        <CreditCardFreezeCardCell hasVirtualCard={cardType === 'CASH_REWARDS'} />
        <CreditCardReplaceCardCell
          cardId={card.cc_card_id}
          hasVirtualCard={cardType === 'CASH_REWARDS'}
        />
      </Card>
    ) : null}
  </>
);

function CreditCardFreezeCardCell({ hasVirtualCard }: { hasVirtualCard: boolean }) {
  const { cardFrozen = false, isLoading, handleFreezeUnfreezeCard } = useFreezeUnfreezeCard();
  const { feature: canFreeze } = useCreditCardUserFeatures('can_freeze_card');
  return (
    <SwitchCell
      leftColumnPrimaryLabel={
        hasVirtualCard
          ? templateTs1('creditCardFreezePhysicalCard')
          : templateTs1('creditCardFreezeCard')
      }
      leftColumnSecondaryLabel={templateTs1('creditCardFreezeText')}
      LeftmostColumn={<VANTUIcon name="CardFreeze" size="sxl" product="CreditCard" />}
      value={cardFrozen}
      onValueChange={handleFreezeUnfreezeCard}
      disabled={isLoading || !canFreeze}
      product="CreditCard"
      borderBottom
      analytics={['FreezeCardToggle']}
      testID="credit-card-freeze-cell"
    />
  );
}

interface ReplaceCardCellProps {
  cardId: string;
  hasVirtualCard: boolean;
}

function CreditCardReplaceCardCell({ cardId, hasVirtualCard }: ReplaceCardCellProps) {
  const { navigate } = useNavigation<NavigationProp<CreditCardSettingsRoutes>>();
  const { feature: canReplace } = useCreditCardUserFeatures('can_replace_card');
  return (
    <SmallCell
      leftColumnPrimaryLabel={
        hasVirtualCard
          ? templateTs1('creditCardReplacePhysicalCard')
          : templateTs1('creditCardReplaceCard')
      }
      LeftmostColumn={<VANTUIcon name="CardDamagedCard" size="sxl" product="CreditCard" />}
      onPress={() => navigate('CreditCardReplaceCardReason', { cardId })}
      disabled={!canReplace}
      analytics={['ReplaceCard']}
      testID="credit-card-replace-cell"
    />
  );
}
