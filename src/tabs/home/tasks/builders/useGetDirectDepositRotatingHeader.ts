/*
 * Gives the direct deposit task its wording and its tap action. The wording follows the session
 * count and starts over after the third text.
 */
import { getSessionCount } from '@/core/session/sessionCount';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useTaskScreens } from '../useTaskScreens';
import '../strings';

const texts = () => [
  {
    header: templateTs1('directDepositTaskHeader1'),
    subheader: templateTs1('directDepositTaskSubheader1'),
  },
  {
    header: templateTs1('directDepositTaskHeader2'),
    subheader: templateTs1('directDepositTaskSubheader2'),
  },
  {
    header: templateTs1('directDepositTaskHeader3'),
    subheader: templateTs1('directDepositTaskSubheader3'),
  },
];

/** Says the same in other words each time the customer comes back. */
export function useGetDirectDepositRotatingHeader() {
  const { navigate } = useTaskScreens('MoveMoney');
  // With a count of 0 the index would be -1 and both texts blank, so 1 is the least. Session 3
  // takes index 2, and session 4 is back at index 0.
  const session = Math.max(useAppSelector(getSessionCount), 1);
  const all = texts();
  const { header = '', subheader = '' } = all[(session - 1) % all.length] ?? {};
  return {
    isLoading: false,
    header,
    subheader,
    onPress: () => navigate('MoveMoney', { screen: 'DirectDeposit', params: {} }),
  };
}
