import { addDays } from 'date-fns';
import { useEffect } from 'react';
import { type StringFlagKey, useStringFlag } from '@/core/flags/stringFlags';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useGetFromAsyncStorageQuery } from '@/core/storage/useGetFromAsyncStorageQuery';
import { setUserPreference } from '@/core/storage/userPreferences';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { DD_VALUE_PROP_EXP_DURATION } from '@/domain/discover/cardDates';

const logger = new EnhancedLogger({ namespace: 'Use DDA Value Prop Card', teamTag: 'APP' });

const INELIGIBLE = 'variation_ineligible';

type Options = {
  flag: StringFlagKey;
  /** Under which the device remembers when the customer's experiment ends. */
  name: string;
  /** Also for customers whom the experiment isn't about: asking for the flag would count them in. */
  skip: boolean;
};

/** Which variant the customer is shown, and until when. The first visit starts their days. */
export function useValuePropExperiment({ flag, name, skip }: Options) {
  const key = `${useAppSelector(selectUserId)}:${name}`;
  const variant = useStringFlag(flag, { skip });
  const isIn = !skip && variant !== INELIGIBLE;
  const { data: end, isLoading } = useGetFromAsyncStorageQuery(key, { skip: !isIn });

  const isFirstVisit = isIn && !isLoading && end === undefined;
  useEffect(() => {
    if (!isFirstVisit) return;
    setUserPreference(key, String(addDays(Date.now(), DD_VALUE_PROP_EXP_DURATION))).catch(
      ({ message }: Error) => logger.error(message),
    );
  }, [isFirstVisit, key]);
  return { variant, isLoading, endsAt: end === undefined ? undefined : new Date(end) };
}
