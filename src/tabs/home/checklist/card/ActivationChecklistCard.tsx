import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Card } from 'vantu-ui/molecules/cards/Card';
import type { BalanceTask } from '../../tasks/BalanceTask';
import { useHideChecklistOptimisticCacheUpdate } from '../hooks/useHideChecklistOptimisticCacheUpdate';
import { CheckliskCircleTasks } from './CheckliskCircleTasks';
import { useCountdown } from './useCountdown';

/** What the home screen shows in place of all other tasks while the checklist is open. */
export function ActivationChecklistCard({ task }: { task: BalanceTask }) {
  const { header, subheader, onPress, analytics, extras, testID } = task;
  const extra = (name: string) => extras?.find((each) => each.name === name)?.value;
  const total = Number(extra('TotalTasks'));
  const completed = Number(extra('CompletedTasks'));
  const hide = useHideChecklistOptimisticCacheUpdate();
  const timeLeft = useCountdown(String(extra('ExpiresAt')), hide);
  const [isBusy, setIsBusy] = useState(false);

  const press = async () => {
    setIsBusy(true);
    await onPress();
    setIsBusy(false);
    // The press put it away for good.
    if (completed >= total) hide();
  };
  return (
    <Card variant="flat" padding="m" testID={testID}>
      <Box flexDirection="row" alignItems="center" gap="s">
        <Text flex={1} variant="title-s-bold" accessibilityRole="header">
          {header}
        </Text>
        <Text variant="title-xs-medium" color="productCashPrimary" testID={`${testID}-time-left`}>
          {timeLeft}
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
