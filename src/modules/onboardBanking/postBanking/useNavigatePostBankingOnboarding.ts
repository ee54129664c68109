import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useAppDispatch } from '@/core/store/hooks';
import { clearAppMode } from '@/core/store/slices/appSlice';
import { type PostBankingPage, pageAfter } from './sequence';

/** Gives the way on from a page: to the next one, or into the app. */
export function useNavigatePostBankingOnboarding(current: PostBankingPage) {
  const navigation = useNavigation<NavigationProp<Record<PostBankingPage, undefined>>>();
  const dispatch = useAppDispatch();
  return async () => {
    const next = await pageAfter(current);
    if (next) navigation.navigate(next);
    else dispatch(clearAppMode());
  };
}
