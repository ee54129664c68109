import { useHeaderHeight } from '@react-navigation/elements';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { useToggleCardPan } from '@/components/cards/faces/useToggleCardPan';
import { CardFreezeAnimationLayoutTransitionWrapper } from '@/components/cards/freeze/CardFreezeAnimationLayoutTransitionWrapper';
import { CardFreezeBulletinAnimationWrapper } from '@/components/cards/freeze/freezeAnimations';
import { ToggleCardPanCell } from '@/components/cards/ToggleCardPanCell';
import { useHasComeToRest } from '@/core/hooks/useHasComeToRest';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetBankingCardsQuery } from '@/domain/banking/bankingCardsApi';
import {
  selectActiveOrBlockedCard,
  selectUnactivatedCardTracking,
} from '@/domain/banking/debitCardSelectors';
import { type BankingDebitCard, CardState } from '@/domain/banking/debitCards';
import { CellGroup } from '../settings/CellGroup';
import { CheckingVirtualCardCell } from '../settings/CheckingVirtualCardCell';
import { ReplaceCardCell } from '../settings/ReplaceCardCell';
import { RoundUpsCell } from '../settings/roundUpsCells';
import {
  ChangeCardPinCell,
  LinkRetailCardCell,
  SwitchCardToVantuCell,
} from '../settings/settingsCells';
import { BankingMyCard } from './BankingMyCard';
import { CardDetailsSkeleton } from './CardDetailsSkeleton';
import { CardTasks, NewCardTracker } from './CardNextSteps';
import { FreezeCardCell } from './FreezeCardCell';
import { FrozenCardBanner } from './FrozenCardBanner';
import { TemporaryCardNotice } from './TemporaryCardNotice';
import { useRefreshCardDetailsWalletQueries } from './useRefreshCardDetailsWalletQueries';
import '../strings';

/** The debit card, and everything that customers do with it. */
export function CardDetailsScreen() {
  useRefreshCardDetailsWalletQueries();
  return (
    <ScrollLayout headerHeight={useHeaderHeight()} testID="card-details">
      <Box paddingVertical="m">
        <CardDetails />
      </Box>
    </ScrollLayout>
  );
}

function CardDetails() {
  const userId = useAppSelector(selectUserId);
  // It may have been frozen or replaced elsewhere.
  const cards = useGetBankingCardsQuery({ userId }, { refetchOnMountOrArgChange: true });
  const card = useAppSelector(selectActiveOrBlockedCard);
  if (cards.isLoading) return <CardDetailsSkeleton />;
  if (!cards.data) {
    return (
      <LoadFailedCard
        title={templateTs1('cardDetailsLoadFailed')}
        onRetry={cards.refetch}
        testID="card-details-failed"
      />
    );
  }
  return (
    <>
      {card ? <CardInUse key={card.card_id} card={card} /> : <NoCard />}
      <CardFreezeAnimationLayoutTransitionWrapper>
        <CardSettings hasCard={card !== undefined} />
      </CardFreezeAnimationLayoutTransitionWrapper>
    </>
  );
}

function CardInUse({ card }: { card: BankingDebitCard }) {
  const { isCardPanShown, togglePan } = useToggleCardPan();
  const hasComeToRest = useHasComeToRest();
  return (
    <>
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
      <CardTasks />
      <Card>
        <ToggleCardPanCell value={isCardPanShown} onValueChange={togglePan} showBottomBorder />
        <FreezeCardCell card={card} />
      </Card>
      {/* Below the switch, which stays under the customer's finger. */}
      {card.state === CardState.Blocked ? (
        <CardFreezeBulletinAnimationWrapper enabled={hasComeToRest}>
          <FrozenCardBanner />
        </CardFreezeBulletinAnimationWrapper>
      ) : null}
    </>
  );
}

function NoCard() {
  const isNewCardOrdered = useAppSelector(selectUnactivatedCardTracking) !== undefined;
  const activate = useOpenRoute('CardActivation', { screen: 'ActivateCard' });
  const canActivate = isNewCardOrdered && activate;
  return (
    <Card testID="card-details-none">
      <ListMessage
        title={templateTs1('cardDetailsNoCardTitle')}
        text={isNewCardOrdered ? templateTs1('cardDetailsNoCardText') : undefined}
        buttonText={canActivate ? templateTs1('cardDetailsActivate') : undefined}
        onPress={activate}
        analytics={['CardDetailsActivate']}
        testID="card-details-none-message"
      />
    </Card>
  );
}

function CardSettings({ hasCard }: { hasCard: boolean }) {
  return (
    <>
      <SectionTitle size="tiny" title={templateTs1('cardDetailsSettingsTitle')} />
      <CellGroup>
        {hasCard ? <ChangeCardPinCell /> : null}
        <CheckingVirtualCardCell />
        <RoundUpsCell />
        <SwitchCardToVantuCell />
        <ReplaceCardCell />
        <LinkRetailCardCell />
      </CellGroup>
    </>
  );
}
