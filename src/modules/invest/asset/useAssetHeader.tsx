import { useLayoutEffect, useState } from 'react';
import { AnimatedBox } from 'vantu-ui/atoms/AnimatedBox';
import { Text } from 'vantu-ui/atoms/Text';
import { NavigationHeaderAction } from 'vantu-ui/organisms/header/NavigationHeaderAction';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import type { ScrollHandler } from 'vantu-ui/templates/useScrollLayoutOnEndReached';
import { selectInvestEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  useAddToWatchlistMutation,
  useDeleteFromWatchlistMutation,
  useGetWatchlistQuery,
} from '@/domain/invest/investAccountApi';
import type { InvestNavigation } from '../routes';
import './strings';

/** By then the name on the page has left it. */
const BREAKPOINT = 56;

/**
 * Puts the heart on the header of a share's page, and its name once that has been scrolled out of sight. Gives
 * what follows the scrolling.
 */
export function useAssetHeader(navigation: InvestNavigation, symbol: string, name: string) {
  const [isNameHidden, setIsNameHidden] = useState(false);
  const { isFollowing, toggle } = useFollowing(symbol, name);
  useLayoutEffect(() => {
    navigation.setOptions({
      headerTitle: () =>
        isNameHidden ? (
          // The page's own heading is read instead.
          <AnimatedBox aria-hidden importantForAccessibility="no-hide-descendants">
            <Text variant="title-xs-regular-corvel" textAlign="center" numberOfLines={1}>
              {name}
            </Text>
          </AnimatedBox>
        ) : null,
      headerRight: () =>
        toggle ? (
          <NavigationHeaderAction
            icon={isFollowing ? 'GenericHeartFilled' : 'GenericHeartStroke'}
            iconSize="l"
            accessibilityLabel={templateTs1(isFollowing ? 'investUnfollow' : 'investFollow')}
            onPress={toggle}
            analytics={[isFollowing ? 'InvestUnfollowButton' : 'InvestFollowButton', { symbol }]}
            testID="invest-follow-button"
          />
        ) : null,
    });
  });
  const scrollHandler: ScrollHandler = ({ nativeEvent }) =>
    setIsNameHidden(nativeEvent.contentOffset.y >= BREAKPOINT);
  return scrollHandler;
}

/** Only who has an account can follow anything. */
function useFollowing(symbol: string, name: string) {
  const account_id = useAppSelector(selectInvestEnrollmentId);
  const { currentData } = useGetWatchlistQuery(
    { account_id: account_id ?? '' },
    { skip: !account_id },
  );
  const [follow, following] = useAddToWatchlistMutation();
  const [unfollow, unfollowing] = useDeleteFromWatchlistMutation();
  const toast = useToast();
  const isListed = currentData?.watchlist.some((item) => item.symbol === symbol) ?? false;
  const isChanging = following.isLoading || unfollowing.isLoading;
  // What was chosen shows at once.
  const isFollowing = isChanging ? following.isLoading : isListed;
  if (!account_id || !currentData) return { isFollowing };

  async function toggle() {
    if (!account_id || isChanging) return;
    const { error } = await (isFollowing ? unfollow : follow)({ account_id, symbol });
    // What went wrong has been told by then.
    if (error) return;
    const header = templateTs1(isFollowing ? 'investUnfollowed' : 'investFollowed', { name });
    toast.show({ header, product: 'Invest' });
  }
  return { isFollowing, toggle: () => void toggle() };
}
