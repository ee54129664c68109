import { addDays } from 'date-fns/addDays';
import {
  selectIsLatestPhysicalCardOnItsWay,
  selectPhysicalCardDaysSinceOrdered,
} from '@/core/bankingUser/bankingUserFigureSelectors';
import { useGetBankingUserPhysicalCardQuery } from '@/core/bankingUser/bankingUsersApi';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';

const DAYS_ON_THE_WAY = 10;

/** The day on which a card that was ordered should be there; none when no card is on its way. */
export function useETACardArrival(): Date | undefined {
  const userId = useAppSelector(selectUserId);
  useGetBankingUserPhysicalCardQuery({ userId }, { skip: !userId });
  const isOnItsWay = useAppSelector(selectIsLatestPhysicalCardOnItsWay);
  const daysSinceOrdered = useAppSelector(selectPhysicalCardDaysSinceOrdered) ?? 0;
  return isOnItsWay ? addDays(new Date(), DAYS_ON_THE_WAY - daysSinceOrdered) : undefined;
}
