/*
 * Turns the milliseconds from useTimeLeft into a tag such as "Ends in 47:59:59", and draws nothing
 * until the whole hours left are fewer than the threshold.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Tag } from 'vantu-ui/molecules/Tag';
import { useTimeLeft } from '@/core/hooks/useTimeLeft';
import { ONE_MIN_IN_MS, ONE_SEC_IN_MS } from '@/core/time/timeConstants';

interface CountdownTimerProps {
  expirationDate: Date;
  timerPrefix?: string;
  /** Before the last hours nobody needs to hurry, and nothing shows. */
  timerThresholdHours?: number;
  testID: string;
}

/** Counts down the last hours of an offer. */
export function CountdownTimer(props: CountdownTimerProps) {
  const { expirationDate, timerPrefix = '', timerThresholdHours = 48, testID } = props;
  const left = useTimeLeft(expirationDate);
  const hours = Math.floor(left / HOUR_IN_MS);
  // Negated so that NaN draws nothing either; a test for hours >= threshold would let it through.
  if (!(hours < timerThresholdHours)) return null;
  // Each unit is cut from the remainder of the larger one: 3,725,000 ms are 1 hour, 2 minutes and
  // 5 seconds, shown as 01:02:05.
  const minutes = Math.floor((left % HOUR_IN_MS) / ONE_MIN_IN_MS);
  const seconds = Math.floor((left % ONE_MIN_IN_MS) / ONE_SEC_IN_MS);
  return (
    <Box testID={testID}>
      <Tag
        label={`${timerPrefix}${[hours, minutes, seconds].map(twoDigits).join(':')}`}
        textVariant="title-xs-medium"
        textColor="contentPrimary"
        color="backgroundTertiary"
        opacity={0.8}
        testID={`${testID}-tag`}
      />
    </Box>
  );
}

const HOUR_IN_MS = 60 * ONE_MIN_IN_MS;

/**
 * Pads but doesn't cut, so 120 hours stay "120".
 */
const twoDigits = (value: number) => String(value).padStart(2, '0');
