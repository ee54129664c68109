import { Box } from 'vantu-ui/atoms/Box';
import { Divider } from 'vantu-ui/atoms/Divider';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useAdvanceEligibilityQuery } from '@/domain/crewline/crewlineApi';
import type { CrewlineAdvanceEligibility } from '@/domain/crewline/endpoints';
import '@/core/products/productStrings';
import { remainingText } from './remainingText';
import './strings';

/** How much of the next pay the customer can have now. */
export function CrewlineCardSuccess({ isHomeScreen }: { isHomeScreen?: boolean }) {
  const { data } = useAdvanceEligibilityQuery();
  const open = useOpenRoute('Crewline');
  if (!data) return null;
  return (
    <Card
      variant="flat"
      padding="m"
      marginBottom="m"
      onPress={isHomeScreen ? open : undefined}
      analytics={['CrewlineCard']}
      testID="crewline-card"
    >
      <Box flexDirection="row" alignItems="center" justifyContent="space-between">
        <Box gap="xs" flex={1}>
          <Text variant="title-m-medium">{templateTs1('vantuCrewlineTitle')}</Text>
          <Text variant="title-l-bold" lineHeight={24} numberOfLines={1}>
            {safeToCurrencyFormat({ value: availableCents(data) / 100 })}
          </Text>
          <Text variant="title-xs-regular" lineHeight={12} color="contentSecondary">
            {templateTs1('crewlineCardAvailable')}
          </Text>
        </Box>
        <CircleWell color="productCrewlinePrimaryAlpha">
          <VANTUIcon name="CrewlineDollarSignIcon" color="productCrewlineLight" />
        </CircleWell>
      </Box>
      <Divider marginVertical="s" />
      <Text variant="title-xs-regular" lineHeight={16} color="contentSecondary">
        {remainingText(data)}
      </Text>
    </Card>
  );
}

const isEligible = ({ advancingEligibilityStatus }: CrewlineAdvanceEligibility) =>
  advancingEligibilityStatus === 'ELIGIBLE';

const availableCents = (eligibility: CrewlineAdvanceEligibility) =>
  isEligible(eligibility) ? eligibility.advanceMaximum : 0;
