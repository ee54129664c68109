import Checkmark from 'vantu-ui/atoms/Checkmark';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { CellText } from 'vantu-ui/molecules/cells/CellText';
import { useOpener } from '@/core/navigation/useOpenRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { ActivationChecklistCampaign } from '@/domain/points/endpoints';
import { canAddCreditCardToWallet } from '@/platform/deviceWallet/addCreditCardToWallet';
import { useAddCreditCardToWallet } from '../tracker/useAddCreditCardToWallet';
import { findChecklistStep } from './knownSteps';
import './strings';

/** One row for each step that the app knows; a press opens what isn't done yet. */
export function ChecklistSteps({ steps }: Pick<ActivationChecklistCampaign, 'steps'>) {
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
            // A browser's reader presses it in place of the row.
            onChange={open}
            product="CreditCard"
            isPartOfControl
            analytics={['CreditCardChecklistMark']}
            testID={`credit-card-checklist-${action}-mark`}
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
        testID={`credit-card-checklist-${action}`}
      />
    );
  });
}

/** Gives what a press on a step does, if it is done in the app. */
function useOpenChecklistStep() {
  const getOpen = useOpener();
  const addToWallet = useAddCreditCardToWallet();
  return (action: string): (() => void) | undefined => {
    if (action === 'ADD_TO_WALLET') {
      return canAddCreditCardToWallet() ? () => void addToWallet() : undefined;
    }
    const target = findChecklistStep(action)?.target;
    return target && getOpen(target);
  };
}
