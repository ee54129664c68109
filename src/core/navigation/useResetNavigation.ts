import { CommonActions, useNavigation } from '@react-navigation/native';
import { type HistoryChange, rewriteHistory } from './rewriteHistory';

/** Rewrites the history of the stack the calling screen lies in. */
export function useResetNavigation() {
  const navigation = useNavigation();
  return (change: HistoryChange) =>
    navigation.dispatch((state) => CommonActions.reset(rewriteHistory(state, change)));
}
