/*
 * Shows one of three things: a skeleton while loading, an invitation to add a card when there is
 * none, or the stack of cards. The cards are ordered with the default one last, which is the
 * front, and turned into items for the accordion, whose open state is kept here. Alongside, a hook
 * watches the default card's id and shows a toast when it changes from one card to another.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useMemo, useRef, useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Skeleton } from 'vantu-ui/atoms/Skeleton';
import { Spacer } from 'vantu-ui/atoms/Spacer';
import {
  CARD_BORDER_RADIUS,
  PressableCardImage,
} from 'vantu-ui/molecules/paymentCards/PressableCardImage';
import { useCardDimensions } from 'vantu-ui/molecules/paymentCards/useCardDimensions';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { GettingStarted } from '@/components/cards/art/GettingStarted';
import { useComponentTimeTracking } from '@/core/monitoring/timeTrackers';
import { useAppDispatch } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WalletCard } from '@/domain/wallet/endpoints';
import {
  clearIsListeningToDefaultCardChanges,
  updateIsListeningToDefaultCardChanges,
} from '@/domain/wallet/tamloSlice';
import { useHandleWalletDefaultCard } from '@/domain/wallet/useHandleWalletDefaultCard';
import { orderWalletCards } from './orderWalletCards';
import { PressableCardImageAccordion } from './PressableCardImageAccordion';
import { getPressableCardImageItem } from './walletCardItem';
import './strings';

interface WalletCardSectionProps {
  walletCards: WalletCard[];
  /**
   * Decides between the stack and the invitation; the length of `walletCards` isn't used for that.
   */
  hasWalletCards: boolean;
  isLoading: boolean;
  /** Whether the screen is too long for the window, so that a closed stack would help. */
  isScrollable: boolean;
}

/** The customer's cards, the one that pays in front. */
export function WalletCardSection(props: WalletCardSectionProps) {
  const { walletCards, hasWalletCards, isLoading, isScrollable } = props;
  const { walletDefaultCardId } = useHandleWalletDefaultCard();
  // Called above the early returns, so the watching goes on while the skeleton or the invitation
  // is shown.
  useTellDefaultCardChanges(walletDefaultCardId);
  const [expanded, setExpanded] = useState(true);
  // Whoever closed the stack can open it again, although the screen is short by then.
  const [hasToggled, setHasToggled] = useState(false);

  const navigation = useNavigation();
  // Built anew only when the cards, the default or the navigation object change, so closing or
  // opening the stack reuses the items.
  const cardItems = useMemo(
    () =>
      orderWalletCards(walletCards, walletDefaultCardId).map((card) =>
        getPressableCardImageItem(card, navigation),
      ),
    [walletCards, walletDefaultCardId, navigation],
  );

  if (isLoading) return <WalletCardSkeleton />;
  if (!hasWalletCards) return <GetStartedCard />;
  const showExpandToggleAction = walletCards.length > 1 && (isScrollable || hasToggled);
  return (
    <>
      <PressableCardImageAccordion
        cardItems={cardItems}
        expanded={expanded}
        showExpandToggleAction={showExpandToggleAction}
        onExpandTogglePress={(isExpanded) => {
          // `isExpanded` is the state before the press, hence the negation below. `hasToggled` is
          // never set back while this section stays mounted.
          setHasToggled(true);
          setExpanded(!isExpanded);
        }}
        collapsedText={templateTs1('tamloWalletAccordionExpandText')}
        expandedText={templateTs1('tamloWalletAccordionCollapseText')}
        analytics={['TamloCardImageAccordion']}
        testID="tamlo-wallet-accordion"
      />
      <Spacer vertical={showExpandToggleAction ? 'xs' : 'm'} />
    </>
  );
}

/** Says that another card pays from now on, also when that was chosen on a screen over this one. */
function useTellDefaultCardChanges(defaultCardId: string | undefined) {
  const dispatch = useAppDispatch();
  // The flag in the store is on for as long as the section is mounted, and the cleanup clears it
  // on unmount.
  useEffect(() => {
    dispatch(updateIsListeningToDefaultCardChanges(true));
    return () => {
      dispatch(clearIsListeningToDefaultCardChanges());
    };
  }, [dispatch]);

  const toast = useToast();
  // Survives renders without causing one. It starts at the current id, so the first run of the
  // effect finds no change.
  const previous = useRef(defaultCardId);
  useEffect(() => {
    // Both ids must be known. From 'a' to 'b' there is a toast; from undefined to 'a', as when the
    // default is first loaded, or from 'a' to undefined there is none.
    const hasChanged = previous.current && defaultCardId && previous.current !== defaultCardId;
    // Comes after the comparison, which needs the old id. If the effect runs again just because
    // `toast` changed, the ids are equal and the message isn't repeated.
    previous.current = defaultCardId;
    if (hasChanged) toast.show({ header: templateTs1('defaultCardUpdated'), product: 'Wallet' });
  }, [defaultCardId, toast]);
}

function WalletCardSkeleton() {
  const size = useCardDimensions();
  // Called in the skeleton and not in the section, so the tracking hook is mounted only while the
  // cards load.
  useComponentTimeTracking({ key: 'Wallet Card' });
  return (
    <Box alignItems="center" marginBottom="m">
      <Skeleton {...size} borderRadius={CARD_BORDER_RADIUS} testID="tamlo-wallet-skeleton" />
    </Box>
  );
}

/** Stands where the first card will be. */
function GetStartedCard() {
  const navigation = useNavigation();
  const size = useCardDimensions();
  return (
    <Box alignItems="center" marginBottom="m">
      <PressableCardImage
        CardImageNode={() => <GettingStarted {...size} />}
        cardDigitsText={templateTs1('tamloWalletGetStartedAccessibilityLabel')}
        accessibilityLabel={templateTs1('tamloWalletGetStartedAccessibilityLabel')}
        analytics={['TamloGetStartedCard']}
        onPress={() => navigation.navigate('Wallet', { screen: 'AddCardScreen', params: {} })}
        testID="tamlo-get-started-card"
      />
    </Box>
  );
}
