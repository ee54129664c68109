import { useCallback, useEffect, useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Button } from 'vantu-ui/molecules/button/Button';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { readDate } from '@/core/dates/readDate';
import { useTimeLeft } from '@/core/hooks/useTimeLeft';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { DAY_IN_MS, ONE_MIN_IN_MS, ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { bankingChecklistApi } from '@/domain/activationChecklist/bankingChecklistApi';
import type { BalanceTask } from '../tasks/BalanceTask';
import './strings';

/** What the home screen shows in place of all other tasks while the checklist is open. */
export function ActivationChecklistCard({ task }: { task: BalanceTask }) {
  const { header, subheader, onPress, analytics, extras, testID } = task;
  const extra = (name: string) => extras?.find((each) => each.name === name)?.value;
  const total = Number(extra('TotalTasks'));
  const completed = Number(extra('CompletedTasks'));
  const hide = useHideChecklistOptimisticCacheUpdate();
  const timeLeft = useTimeLeft(readDate(String(extra('ExpiresAt'))));
  const isOver = timeLeft === 0;
  useEffect(() => {
    if (isOver) hide();
  }, [isOver, hide]);
  const [isBusy, setIsBusy] = useState(false);

  const press = async () => {
    setIsBusy(true);
    const isPutAway = await onPress();
    setIsBusy(false);
    if (isPutAway === true) hide();
  };
  return (
    <Card variant="flat" padding="m" testID={testID}>
      <Box flexDirection="row" alignItems="center" gap="s">
        <Text flex={1} variant="title-s-bold" accessibilityRole="header">
          {header}
        </Text>
        <Text variant="title-xs-medium" color="productCashPrimary" testID={`${testID}-time-left`}>
          {Number.isNaN(timeLeft) || completed >= total ? null : formatTimeLeft(timeLeft)}
        </Text>
      </Box>
      <Text variant="body-s-regular" color="contentSecondary" marginTop="tiny">
        {subheader}
      </Text>
      <Box marginVertical="m">
        <CheckliskCircleTasks tasks={total} completed={completed} />
      </Box>
      <Button
        size="small"
        color="productCash"
        loading={isBusy}
        onPress={press}
        analytics={analytics}
        testID={`${testID}-button`}
      >
        {extra('TileCtaText')}
      </Button>
    </Card>
  );
}

type CheckliskCircleTasksProps = { tasks: number; completed: number };

/** One circle for each task, the first ones filled. */
const CheckliskCircleTasks = ({ tasks, completed }: CheckliskCircleTasksProps) => (
  <Box
    accessible
    role="img"
    accessibilityLabel={templateTs1('activationChecklistProgress', { completed, tasks })}
    flexDirection="row"
    flexWrap="wrap"
  >
    {[...Array(tasks).keys()].map((index) => (
      <Box key={`activation-checklist-circle-box-${index}`} marginEnd="xs">
        <CircleWell
          size="l"
          color={index < completed ? 'productCashPrimary' : 'backgroundPrimary'}
          border={
            index < completed ? undefined : { borderWidth: 2, borderColor: 'borderSecondary' }
          }
          testID={`activation-checklist-circle-${index}`}
        >
          {index < completed ? (
            <VANTUIcon
              name="GenericCheck"
              size="l"
              color="contentPrimaryDark"
              testID={`activation-checklist-circle-icon-${index}`}
            />
          ) : null}
        </CircleWell>
      </Box>
    ))}
  </Box>
);

/** Takes the checklist away until the back end is asked again. */
function useHideChecklistOptimisticCacheUpdate() {
  const dispatch = useAppDispatch();
  const getUserId = useLazySelector(selectUserId);

  return useCallback(() => {
    dispatch(
      bankingChecklistApi.util.updateQueryData(
        'getBankingActivationChecklist',
        { userId: getUserId() },
        ([first]) => {
          if (first) first.visible = false;
        },
      ),
    );
  }, [dispatch, getUserId]);
}

const HOUR_IN_MS = 60 * ONE_MIN_IN_MS;

/** To the minute while there are days left, then to the second. */
function formatTimeLeft(left: number): string {
  const parts = {
    days: Math.floor(left / DAY_IN_MS),
    hours: Math.floor((left % DAY_IN_MS) / HOUR_IN_MS),
    minutes: Math.floor((left % HOUR_IN_MS) / ONE_MIN_IN_MS),
    seconds: Math.floor((left % ONE_MIN_IN_MS) / ONE_SEC_IN_MS),
  };
  return parts.days > 0
    ? templateTs1('activationChecklistDaysLeft', parts)
    : templateTs1('activationChecklistHoursLeft', parts);
}
