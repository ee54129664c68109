import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { ButtonsContainer, PrimaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { LargeIcon } from 'vantu-ui/organisms/interstitial/LargeIcon';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import { CellsSkeleton } from '../parts/CellsSkeleton';
import { useCreditCardActivationChecklist } from '../useCreditCardActivationChecklist';
import { ChecklistSteps } from './ChecklistSteps';
import './strings';

const TEST_ID = 'credit-card-checklist';

/** Leads through the first steps with a new card. */
export function CreditCardActivationChecklistScreen() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const checklist = useFollowedChecklist(navigation);
  const { activationChecklistCampaign: campaign, steps, isLoading, hasFailed } = checklist;
  return (
    <ModularInterstitial
      product="CreditCard"
      Icon={<LargeIcon name="CreditBuilderPopper" />}
      Header={
        hasFailed || isLoading ? null : (
          <Headline
            size="large"
            title={campaign?.title ?? templateTs1('creditCardChecklistNone')}
            subtitle={campaign?.subtitle}
            testID={`${TEST_ID}-headline`}
          />
        )
      }
      Body={
        hasFailed ? (
          <LoadFailedCard
            title={templateTs1('creditCardChecklistFailed')}
            testID={`${TEST_ID}-failed`}
          />
        ) : isLoading || steps ? (
          <Card variant="flat" margin="m">
            {steps ? <ChecklistSteps steps={steps} /> : <CellsSkeleton amount={3} />}
          </Card>
        ) : null
      }
      Footer={
        <ButtonsContainer>
          <PrimaryButton
            onPress={navigation.goBack}
            analytics={['CreditCardChecklistDone']}
            testID={`${TEST_ID}-button`}
          >
            {templateTs1('done')}
          </PrimaryButton>
        </ButtonsContainer>
      }
      testID={TEST_ID}
    />
  );
}

/** Looks for news once the customer is back from a step, until all are done or the screen is left. */
function useFollowedChecklist(navigation: NavigationProp<ParamListBase>) {
  const checklist = useCreditCardActivationChecklist();
  const { isCompleted, stopPolling } = checklist;
  const start = useEffectEvent(() => {
    if (!isCompleted) checklist.startPolling();
  });
  const stop = useEffectEvent(stopPolling);
  useEffect(() => {
    let hasLeft = false;
    const leaving = navigation.addListener('blur', () => {
      hasLeft = true;
      stop();
    });
    const returning = navigation.addListener('focus', () => hasLeft && start());
    return () => {
      leaving();
      returning();
    };
  }, [navigation]);
  useEffect(() => {
    if (isCompleted) stop();
  }, [isCompleted]);
  return checklist;
}
