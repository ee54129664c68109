import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { ColorData, GoalIcon, IconData } from '@/components/accountIcons/GoalIcon';
import type { GoalDescription } from '../routes';

/** The goal as its page will show it. */
export function GoalPreview({ pocketName, pocketIcon, pocketColor }: GoalDescription) {
  const icon = IconData[pocketIcon]?.id ?? '';
  const color = ColorData[pocketColor];
  return (
    <Box alignItems="center" gap="s" marginBottom="xl">
      <CircleWell
        size="xxl"
        color="backgroundSecondary"
        border={{ borderColor: color?.color }}
        borderWidth={2}
      >
        <GoalIcon config={{ icon, color: color?.id ?? '' }} size="xxl" />
      </CircleWell>
      <Text variant="title-m-bold" textAlign="center" maxWidth="100%">
        {pocketName}
      </Text>
    </Box>
  );
}
