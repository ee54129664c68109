import { valibotResolver } from '@hookform/resolvers/valibot';
import type { ReactNode } from 'react';
import { useForm } from 'react-hook-form';
import { Box } from 'vantu-ui/atoms/Box';
import {
  FirstNameControllerTextInput,
  LastNameControllerTextInput,
} from '@/core/forms/inputs/NameControllerTextInput';
import { nameSchema } from '@/core/forms/schemas/personSchemas';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { Names } from '../NameForm';
import { BankingStep, type BankingStepProps } from './BankingStep';
import './strings';

interface Props extends BankingStepProps {
  /** May come later, but doesn't replace what was typed. */
  knownNames?: Names;
  onSubmit: (names: Names) => unknown;
  /** What the applicant agrees to by going on. */
  disclaimer?: ReactNode;
}

const UNKNOWN: Names = { firstName: '', lastName: '' };

/** Asks for the legal name. */
export function BankingNameStep({ knownNames = UNKNOWN, onSubmit, disclaimer, ...step }: Props) {
  const { control, formState, handleSubmit, setFocus, setValue } = useForm({
    mode: 'onTouched',
    resolver: valibotResolver(nameSchema),
    defaultValues: UNKNOWN,
    values: knownNames,
    resetOptions: { keepDirtyValues: true },
  });
  const submit = () => void handleSubmit((names) => onSubmit(names))();
  const clear = (name: keyof Names) =>
    setValue(name, '', { shouldDirty: true, shouldValidate: true });
  return (
    <BankingStep
      {...step}
      title={templateTs1('onboardingFirstLastNameTitle')}
      subtitle={templateTs1('editNameSubtitle')}
      isReady={formState.isValid}
      isBusy={formState.isSubmitting}
      onSubmit={submit}
    >
      <Box gap="s">
        <FirstNameControllerTextInput
          control={control}
          name="firstName"
          label={templateTs1('nameFormFirstName')}
          product="Cash"
          autoFocusWithDelay
          onClearPress={() => clear('firstName')}
          onEnterKeyPress={() => setFocus('lastName')}
          testID={`${step.testID}-first-name`}
        />
        <LastNameControllerTextInput
          control={control}
          name="lastName"
          label={templateTs1('nameFormLastName')}
          product="Cash"
          onClearPress={() => clear('lastName')}
          onEnterKeyPress={submit}
          testID={`${step.testID}-last-name`}
        />
        {disclaimer}
      </Box>
    </BankingStep>
  );
}
