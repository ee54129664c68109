/*
 * Shows the last page before a card is replaced, in one variant for each reason. The exported
 * screens differ only in reason, texts and points, and hand these to one shared page with the
 * cardId of their route. The page's button just opens a dialog; the dialog's primary button starts
 * the order from useReplaceCard, and isOrdering then shows the page's button as loading. The
 * address on the page is read from the store for the customer to check, while the order itself
 * carries only the card's id.
 */
import type { RouteProp } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { PageTitle } from 'vantu-ui/molecules/CopyHeader';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { useSpeedBumpDialog } from '@/core/dialogs/useSpeedBumpDialog';
import { ConfirmAddressCell } from '@/core/forms/addressEntry/ConfirmAddressCell';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectCard } from '@/domain/banking/debitCardSelectors';
import { selectBankingUserV2 } from '@/domain/bankingUser/bankingUserSelectors';
import type { CardRoutes } from '../routes';
import {
  ReplaceDamagedCardPointsList,
  ReplaceMissingCardPointsList,
  ReplaceStolenCardPointsList,
} from './pointsLists';
import type { ReplaceReason } from './replaceableCards';
import { useReplaceCard } from './useReplaceCard';
import './strings';

interface Props {
  /**
   * One type serves the three screens because each of these routes requires a cardId, so params
   * can be read without a check.
   */
  route: RouteProp<CardRoutes, `Replace${'Damaged' | 'Missing' | 'Stolen'}Card`>;
}

/**
 * Has a question of its own that doesn't speak of closing the card, since the points tell the
 * customer that a card that still works can be used until the new one is activated.
 */
export const ReplaceDamagedCardScreen = ({ route }: Props) => (
  <ReplaceReasonScreen
    reason="damaged"
    cardId={route.params.cardId}
    header={templateTs1('replaceDamagedCardHeader')}
    confirmHeader="replaceDamagedCardConfirmHeader"
    confirmText={templateTs1('replaceDamagedCardConfirmText')}
    PointsList={ReplaceDamagedCardPointsList}
  />
);

/**
 * Shares the key of its question with the stolen card, as both ask whether to close the card. Only
 * the text under the question differs.
 */
export const ReplaceMissingCardScreen = ({ route }: Props) => (
  <ReplaceReasonScreen
    reason="missing"
    cardId={route.params.cardId}
    header={templateTs1('replaceMissingCardHeader')}
    confirmHeader="replaceCardCloseConfirmHeader"
    confirmText={templateTs1('replaceMissingCardConfirmText')}
    PointsList={ReplaceMissingCardPointsList}
  />
);

export const ReplaceStolenCardScreen = ({ route }: Props) => (
  <ReplaceReasonScreen
    reason="stolen"
    cardId={route.params.cardId}
    header={templateTs1('replaceStolenCardHeader')}
    confirmHeader="replaceCardCloseConfirmHeader"
    confirmText={templateTs1('replaceStolenCardConfirmText')}
    PointsList={ReplaceStolenCardPointsList}
  />
);

interface ReplaceReasonScreenProps {
  reason: ReplaceReason;
  cardId: string;
  /**
   * Already translated, unlike confirmHeader, as it has no placeholder to fill.
   */
  header: string;
  /** The key of a question that names the card. */
  confirmHeader: string;
  confirmText: string;
  PointsList: ComponentType;
}

/** Says what a new card means, and where it goes, before it is ordered. */
function ReplaceReasonScreen(props: ReplaceReasonScreenProps) {
  const { reason, cardId, header, confirmHeader, confirmText, PointsList } = props;
  // The reason decides which command is sent, so it has to stay the same for as long as the page
  // is mounted.
  const { replace, isOrdering } = useReplaceCard(reason, cardId);
  const { showDialog } = useSpeedBumpDialog();
  // Undefined if the store has no card with this id; the page is shown all the same.
  const lastFour = useAppSelector(selectCard(cardId))?.last_four;
  // The question is translated here, where lastFour is known: for a damaged card ending in 1234 it
  // becomes 'Replace the card ending in 1234?'.
  const confirm = () =>
    showDialog({
      header: templateTs1(confirmHeader, { lastFour }),
      primaryBody: confirmText,
      primaryButton: {
        text: templateTs1('replaceCardButton'),
        analytics: ['ReplaceCardConfirm', { reason }],
        onPress: replace,
      },
      secondaryButton: {
        text: templateTs1('cancel'),
        analytics: ['ReplaceCardCancel', { reason }],
        // Nothing has to be undone, as no order starts before the primary button is pressed.
        onPress: () => {},
      },
    });
  return (
    <ScrollLayout
      testID={`replace-${reason}-card`}
      footer={
        <Button
          onPress={confirm}
          loading={isOrdering}
          analytics={['ReplaceCardOrder', { reason }]}
          testID={`replace-${reason}-card-button`}
        >
          {templateTs1('replaceCardButton')}
        </Button>
      }
    >
      <PageTitle
        title={header}
        subtitle={templateTs1('replaceCardCard', { lastFour })}
        testID={`replace-${reason}-card-header`}
      />
      <Destination />
      <PointsList />
    </ScrollLayout>
  );
}

/** Cards go to the mailing address, where there is one. */
function Destination() {
  // Without a user the address cell shows its skeleton.
  const user = useAppSelector(selectBankingUserV2);
  // Follows the same preference as the address in the cell, so that the link edits the one the
  // customer sees: MAILING if there are both, HOME if there is only a home address.
  const type = user?.mailing_address ? 'MAILING' : 'HOME';
  const editAddress = useOpenRoute('Profile', { screen: 'EditAddress', params: { type } });
  return (
    <>
      <Card marginBottom="s">
        <ConfirmAddressCell
          header={templateTs1('replaceCardAddressHeader')}
          billingAddress={user?.mailing_address ?? user?.home_address}
          skeleton={!user}
          testID="replace-card-address"
        />
      </Card>
      <Text
        variant="body-s-regular"
        color="contentSecondary"
        marginBottom="xl"
        paddingHorizontal="s"
      >
        {templateTs1('replaceCardAddressQuestion')}{' '}
        <InlineLink
          onPress={editAddress}
          analytics={['ReplaceCardEditAddress']}
          testID="replace-card-edit-address"
        >
          {templateTs1('replaceCardAddressLink')}
        </InlineLink>
      </Text>
    </>
  );
}
