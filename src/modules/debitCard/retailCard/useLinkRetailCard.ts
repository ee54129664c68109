import { StackActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { readMember } from '@/core/api/apiErrorPredicates';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useLoader } from '@/core/loader/useLoader';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { getSession } from '@/core/session/getSession';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useAwaitActiveCard } from './useAwaitActiveCard';
import { useSubmitLinkRetailCardVGSData } from './useSubmitLinkRetailCardVGSData';
import './strings';

const logger = new EnhancedLogger({ namespace: 'LinkRetailCard', teamTag: 'MONEY' });

/** Makes a card bought in a store one of the account's, and goes on to its PIN. */
export function useLinkRetailCard() {
  const navigation = useNavigation();
  const { show } = useToast();
  const user_id = useAppSelector(selectUserId);
  const submit = useSubmitLinkRetailCardVGSData();
  const awaitActiveCard = useAwaitActiveCard();
  const runOneAtATime = useOneAtATime();
  const [isLinking, setIsLinking] = useState(false);
  const [failure, setFailure] = useState<string>();
  useLoader({
    isLoading: isLinking,
    variant: 'opaque',
    loadingText: { title: templateTs1('linkRetailCardLoading') },
  });

  const link = async () => {
    const token = (await getSession())?.token.accessToken;
    if (!token) throw new Error('There is no session');
    const reply = await submit({ token, body: { command_name: 'LINK_RETAIL_CARD', user_id } });
    const cardId = readMember(reply.body, 'card_id');
    if (typeof cardId !== 'string') {
      setFailure(describeRefusal(reply.error?.type));
      return;
    }
    const isActive = await awaitActiveCard(cardId);
    if (!navigation.isFocused()) return;
    if (isActive) {
      navigation.dispatch(StackActions.replace('LinkedRetailCardSetPin'));
      return;
    }
    navigation.goBack();
    show({
      header: templateTs1('linkRetailCardSlowHeader'),
      subheader: templateTs1('linkRetailCardSlowSubheader'),
      product: 'Cash',
    });
  };

  const linkCard = () =>
    runOneAtATime(async () => {
      setIsLinking(true);
      try {
        await link();
      } catch (error) {
        logger.error('Failed to link a retail card', { error });
        setFailure(describeRefusal());
      } finally {
        setIsLinking(false);
      }
    });
  return { linkCard, isLinking, failure, forgetFailure: () => setFailure(undefined) };
}

const describeRefusal = (type?: string): string =>
  type === 'CARD_ALREADY_LINKED'
    ? templateTs1('linkRetailCardTakenSubheader')
    : templateTs1('linkRetailCardFailedSubheader');
