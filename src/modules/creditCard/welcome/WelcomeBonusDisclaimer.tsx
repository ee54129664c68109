import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

const SMALL_PRINT = { variant: 'title-xs-regular', color: 'contentTertiary' } as const;

export function WelcomeBonusDisclaimer({ isCashRewards }: { isCashRewards: boolean }) {
  const points = [
    isCashRewards
      ? 'creditCardWelcomeFTUXWelcomeBonusDisclaimerCashRewardsPoint1'
      : 'creditCardWelcomeFTUXWelcomeBonusDisclaimerGrovaneSpendPoint1',
    'creditCardWelcomeFTUXWelcomeBonusDisclaimerPoint2',
  ];
  return (
    <Box paddingHorizontal="l" paddingVertical="m">
      {points.map((key, index) => (
        <Box key={key} flexDirection="row" gap="xs">
          <Text {...SMALL_PRINT} minWidth={14}>{`${index + 1}.`}</Text>
          <Text {...SMALL_PRINT} flex={1}>
            {templateTs1(key)}
          </Text>
        </Box>
      ))}
    </Box>
  );
}
