/*
 * Shows one virtual card with its number toggle and the way to delete it. useVirtualCard finds the
 * pocket, then the id of its card, then the card, and joins the loading states into one query for
 * Loaded. Once that has loaded, the screen shows either the card or a message that it is gone. The
 * card id is held in state, so a deletion that empties the pocket does not swap the card for that
 * message while the screen is being left.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { skipToken } from '@reduxjs/toolkit/query/react';
import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { CardDetailsSkeleton } from '@/components/cards/CardDetailsSkeleton';
import { useToggleCardPan } from '@/components/cards/faces/useToggleCardPan';
import { together } from '@/core/api/reading';
import { useModal } from '@/core/hooks/useModal';
import { Loaded } from '@/core/layout/Loaded';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetBankingPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import { useGetBankingPocketVirtualCardsPocketVirtualCardIdQuery } from '@/domain/banking/bankingPocketVirtualCardsApi';
import type { PocketVirtualCard } from '@/domain/banking/debitCards';
import { selectDefaultSpendPocket, selectPocket } from '@/domain/banking/pockets/pocketSelectors';
import { BankingMyCard } from '../details/BankingMyCard';
import { ToggleCardPanCell } from '../details/ToggleCardPanCell';
import type { CardRoutes } from '../routes';
import { SettingsCell } from '../settings/SettingsCell';
import { VirtualCardDeleteModal } from './VirtualCardDeleteModal';
import './strings';

/**
 * The params may be absent: CheckingVirtualCardCell opens this screen without any, which stands
 * for the default spend pocket.
 */
type Props = StaticScreenProps<CardRoutes['VirtualCardDetails']>;

/** The card of a pocket that exists in the app alone. */
export function VirtualCardDetailsScreen({ route }: Props) {
  // What remains after taking out the three named values is the joined loading state, in the shape
  // that Loaded takes.
  const { cardId, card, pocketName, ...query } = useVirtualCard(route.params?.pocketId);
  return (
    <ScrollLayout testID="virtual-card-details">
      <Box paddingVertical="m">
        <Loaded
          query={query}
          skeleton={<CardDetailsSkeleton />}
          failedTitle={templateTs1('virtualCardLoadFailed')}
          failedTestID="virtual-card-failed"
        >
          {() =>
            card && cardId ? (
              <VirtualCard
                cardId={cardId}
                card={card}
                pocketName={pocketName}
                isOfSavings={route.params?.pocketId !== undefined}
              />
            ) : (
              <Card testID="virtual-card-none">
                <ListMessage
                  title={templateTs1('virtualCardNoneTitle')}
                  text={templateTs1('virtualCardNoneText')}
                />
              </Card>
            )
          }
        </Loaded>
      </Box>
    </ScrollLayout>
  );
}

/**
 * Without a pocketId the default spend pocket is used. The card request depends on the pocket
 * list, so on a first visit the two run one after the other.
 */
function useVirtualCard(pocketId?: string) {
  const userId = useAppSelector(selectUserId);
  const pockets = useGetBankingPocketsQuery({ userId });
  const pocket = useAppSelector(
    pocketId ? selectPocket(userId, pocketId) : selectDefaultSpendPocket(userId),
  );
  // Undefined while the pockets are unknown, when the pocket has no card, and again once a deleted
  // card has dropped off the list.
  const listedId = pocket?.pocket_virtual_card_id;
  // A card that was deleted just now stays in view until the screen has gone.
  const [cardId, setCardId] = useState(listedId);
  // Follows a new id but ignores a missing one. Starting from undefined, “a” sets “a”; after the
  // deletion the list gives undefined and “a” stays; a later “b” would replace it. Setting state
  // during render makes React render again at once, and the comparison with cardId keeps that from
  // looping.
  if (listedId && listedId !== cardId) setCardId(listedId);
  // skipToken holds the request back until there is an id.
  const card = useGetBankingPocketVirtualCardsPocketVirtualCardIdQuery(
    cardId ? { pocketVirtualCardId: cardId } : skipToken,
  );
  // The skipped card query is left out of the joined state, as it would never deliver data and the
  // screen would wait for it forever. currentData, unlike data, is empty while a different id
  // loads, so the previous card is not shown under the new id.
  return {
    // A pocket may have no card to ask for.
    ...together(pockets, ...(cardId ? [card] : [])),
    cardId,
    card: card.currentData,
    pocketName: pocket?.name ?? '',
  };
}

interface VirtualCardProps {
  /**
   * The id held in state, which may already be gone from the pocket list.
   */
  cardId: string;
  card: PocketVirtualCard;
  pocketName: string;
  /**
   * True when the route named a pocket. It decides whether the deletion gets a savings name, and
   * with that which toast and way back follow.
   */
  isOfSavings: boolean;
}

/**
 * Mounted when both the id and the card are there, so nothing in it has to handle a missing card.
 */
function VirtualCard({ cardId, card, pocketName, isOfSavings }: VirtualCardProps) {
  // One state for two places: the toggle cell changes it and the card face shows or hides the
  // number by it.
  const { isCardPanShown, togglePan } = useToggleCardPan();
  // Opened by the delete cell, closed by the modal's cancel button. A successful deletion does not
  // close it; the modal goes with the screen.
  const deletion = useModal();
  return (
    <>
      <BankingMyCard card={card} isCardPanShown={isCardPanShown} />
      <Box marginVertical="m" gap="tiny">
        <Text variant="title-xs-medium" color="contentSecondary" textAlign="center">
          {templateTs1('virtualCardLastFour', { lastFour: card.last_four })}
        </Text>
        <Text variant="body-s-regular" color="contentSecondary" textAlign="center">
          {templateTs1('virtualCardText', { pocketName })}
        </Text>
      </Box>
      <Card>
        <ToggleCardPanCell value={isCardPanShown} onValueChange={togglePan} showBottomBorder />
        <SettingsCell
          label={templateTs1('deleteVirtualCardLabel')}
          icon="CardDamagedCard"
          iconTestID="delete-virtual-card-icon"
          onPress={deletion.open}
          borderBottom={false}
          chevron={false}
          analytics={['DeleteVirtualCard']}
          testID="delete-virtual-card-cell"
        />
      </Card>
      <VirtualCardDeleteModal
        pocketVirtualCardId={cardId}
        savingsName={isOfSavings ? pocketName : undefined}
        isVisible={deletion.isVisible}
        onClosePress={deletion.close}
      />
    </>
  );
}
