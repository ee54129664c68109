import { useHeaderHeight } from '@react-navigation/elements';
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import Checkmark from 'vantu-ui/atoms/Checkmark';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { CellText } from 'vantu-ui/molecules/cells/CellText';
import { ButtonsContainer, PrimaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { LargeIcon } from 'vantu-ui/organisms/interstitial/LargeIcon';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { CellsSkeleton } from '@/components/creditCard/CellsSkeleton';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { ActivationChecklistCampaign } from '@/domain/points/endpoints';
import { useCreditCardActivationChecklist } from '../useCreditCardActivationChecklist';
import { findChecklistStep } from './checklistSteps';
import { useOpenChecklistStep } from './useOpenChecklistStep';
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
      headerHeight={useHeaderHeight()}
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
            onRetry={checklist.retry}
            testID={`${TEST_ID}-failed`}
          />
        ) : isLoading || steps ? (
          <Card variant="flat" margin="m">
            {steps ? <Steps steps={steps} /> : <CellsSkeleton amount={3} />}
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

const Steps = ({ steps }: Pick<ActivationChecklistCampaign, 'steps'>) => {
  const openStep = useOpenChecklistStep();
  const known = steps.flatMap(({ cta_action: action, completed }) => {
    const step = findChecklistStep(action);
    return step ? [{ action, completed, titleKey: step.titleKey }] : [];
  });
  return known.map(({ action, completed, titleKey }, index) => {
    const title = templateTs1(titleKey) ?? '';
    const open = completed ? undefined : openStep(action);
    return (
      <SmallCell
        key={action}
        LeftmostColumn={
          <Checkmark
            selected={completed}
            product="CreditCard"
            isPartOfControl
            analytics={['CreditCardChecklistMark']}
            testID={`${TEST_ID}-${action}-mark`}
          />
        }
        LeftColumnPrimary={
          <CellText
            multiline
            variant="title-s-bold"
            color={completed ? 'contentSecondary' : 'contentPrimary'}
            accessibilityLabel={
              completed ? `${title}, ${templateTs1('creditCardChecklistDone')}` : title
            }
          >
            {title}
          </CellText>
        }
        leftColumnSecondaryLabel={completed ? undefined : templateTs1(`${titleKey}Text`)}
        multilineSecondaryLabel
        // A step that is done elsewhere is text to a screen reader, not a button.
        accessible={open !== undefined}
        chevron={open !== undefined}
        onPress={open}
        borderBottom={index < known.length - 1}
        analytics={['CreditCardChecklistStep', { step: action }]}
        testID={`${TEST_ID}-${action}`}
      />
    );
  });
};
