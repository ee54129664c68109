/*
 * Links a store-bought card to the account and opens the page for its PIN. linkCard runs the
 * mutation with submitCard, which adds the session's token and the command to what the vault
 * sends. The result is either the new card's id, passed on to the next screen, or an error, kept
 * as a ready explanation until forgetFailure clears it.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { readMember } from '@/core/api/apiErrorPredicates';
import { explainFailure } from '@/core/api/explainFailure';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useLoader } from '@/core/loader/useLoader';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { getSession } from '@/core/session/getSession';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useLinkRetailCardMutation } from '@/domain/banking/commands/typedCardCommands';
import { useSubmitLinkRetailCardVGSData } from './useSubmitLinkRetailCardVGSData';
import './strings';
import '@/domain/banking/commands/strings';

const logger = new EnhancedLogger({ namespace: 'LinkRetailCard', teamTag: 'MONEY' });

/** Makes a card bought in a store one of the account's, and goes on to its PIN. */
export function useLinkRetailCard() {
  const navigation = useNavigation();
  const user_id = useAppSelector(selectUserId);
  const submit = useSubmitLinkRetailCardVGSData();
  const runOneAtATime = useOneAtATime();
  const [link, { isLoading: isLinking }] = useLinkRetailCardMutation();
  const [failure, setFailure] = useState<ReturnType<typeof explain>>();
  useLoader({
    isLoading: isLinking,
    variant: 'opaque',
    loadingText: { title: templateTs1('linkRetailCardLoading') },
  });

  // Reads the token at the time of submission, so it is not one kept from an earlier render.
  async function submitCard() {
    const token = (await getSession())?.token.accessToken;
    if (!token) throw new Error('There is no session');
    return submit({ token, body: { command_name: 'LINK_RETAIL_CARD', user_id } });
  }

  // Goes through runOneAtATime because a second tap could come before isLinking has disabled
  // anything on screen.
  const linkCard = () =>
    runOneAtATime(async () => {
      const { data: cardId, error } = await link({ submit: submitCard });
      if (error) {
        logger.error('Failed to link a retail card', { error });
        setFailure(explain(error));
      } else if (navigation.isFocused()) {
        // Replaces the form instead of adding to the stack, so going back from the PIN page
        // doesn't lead to a card that is already linked.
        navigation.dispatch(StackActions.replace('LinkedRetailCardSetPin', { cardId }));
      }
    });
  return { linkCard, isLinking, failure, forgetFailure: () => setFailure(undefined) };
}

/**
 * Picks the subheader by data.type of the error; an error without that member gets the general
 * text.
 */
const explain = (error: unknown) =>
  explainFailure(error, templateTs1('commandThingCard'), {
    headerText: templateTs1('linkRetailCardFailedHeader'),
    subheaderText: templateTs1(
      readMember(error, 'data', 'type') === 'CARD_ALREADY_LINKED'
        ? 'linkRetailCardTakenSubheader'
        : 'linkRetailCardFailedSubheader',
    ),
  });
