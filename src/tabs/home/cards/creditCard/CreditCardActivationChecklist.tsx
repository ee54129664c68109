import { Box } from 'vantu-ui/atoms/Box';
import { Divider } from 'vantu-ui/atoms/Divider';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Button } from 'vantu-ui/molecules/button/Button';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCreditCardUserFeatures } from '@/domain/creditCard/useCreditCardAccount';
import type { ActivationChecklistCampaign } from '@/domain/points/endpoints';
import { useCreditCardActivationChecklist } from '@/modules/creditCard/useCreditCardActivationChecklist';
import { isWeb } from '@/platform/os';
import './strings';

export const CreditCardFirstSteps = () => (
  <CreditCardActivationChecklist
    onLearnMore={useOpenRoute('CreditCardStack', { screen: 'CreditCardActivationChecklist' })}
  />
);

type Steps = ActivationChecklistCampaign['steps'];

/** How far the customer has come with the first steps of a new card. */
export function CreditCardActivationChecklist({ onLearnMore }: { onLearnMore?: () => void }) {
  const { feature: canView } = useCreditCardUserFeatures('can_view_activation_checklist');
  const { activationChecklistCampaign: campaign, isCompleted } = useCreditCardActivationChecklist();
  if (isWeb() || !canView || !campaign) return null;
  return (
    <Card
      variant="flat"
      padding="m"
      marginBottom="m"
      backgroundColor="productCreditCardExtraDark"
      borderWidth={1}
      borderColor="productCreditCardBorder"
      testID="activation-checklist-card"
    >
      <Text
        variant="product-name-s-bold-corvel"
        color="productCreditCardExtraLight"
        testID="activation-checklist-title"
      >
        {campaign.title}
      </Text>
      <Text
        variant="title-xs-regular"
        color="productCreditCardExtraLight"
        testID="activation-checklist-subtitle"
      >
        {campaign.subtitle}
      </Text>
      <Divider color="productCreditCardBorder" marginVertical="s" />
      <Box
        flexDirection="row"
        flexWrap="wrap"
        alignItems="center"
        justifyContent="space-between"
        gap="s"
      >
        <StepCircles steps={campaign.steps} />
        {isCompleted || !onLearnMore ? null : (
          <Button
            size="small"
            color="productCreditCard"
            onPress={onLearnMore}
            analytics={['ActivationChecklistLearnMore']}
            testID="activation-checklist-button"
          >
            {campaign.cta_text}
          </Button>
        )}
      </Box>
    </Card>
  );
}

const doneFirst = (steps: Steps) =>
  [...steps].sort((one, other) => Number(other.completed) - Number(one.completed));

const StepCircles = ({ steps }: { steps: Steps }) => (
  <Box
    flexDirection="row"
    gap="xs"
    accessible
    role="img"
    accessibilityLabel={templateTs1('creditCardChecklistProgress', {
      done: steps.filter(({ completed }) => completed).length,
      all: steps.length,
    })}
  >
    {doneFirst(steps).map(({ cta_action: step, completed }) => (
      <CircleWell
        key={step}
        size="l"
        color={completed ? 'productCreditCardPrimary' : 'backgroundPrimary'}
        testID={`activation-checklist-check-circle-well-${step}`}
      >
        {completed ? (
          <VANTUIcon
            name="GenericCheck"
            size="xs"
            color="productCreditCardExtraDark"
            testID={`activation-checklist-check-circle-icon-${step}`}
          />
        ) : null}
      </CircleWell>
    ))}
  </Box>
);
