/*
 * Asks for the applicant's name, checks it against `nameSchema` and gives it to the caller. Names
 * already known enter through the form's `values`, so they can arrive after the first render. The
 * button and the name fields share one submit function, and the page counts as busy while either
 * that run or the caller's own flag says so.
 */
import { valibotResolver } from '@hookform/resolvers/valibot';
import type { ReactNode } from 'react';
import { useForm } from 'react-hook-form';
import { Box } from 'vantu-ui/atoms/Box';
import { nameSchema } from '@/core/forms/schemas/personSchemas';
import { useUninterrupted } from '@/core/loader/useUninterrupted';
import { templateTs1 } from '@/core/strings/templateTs1';
import { NameFields, type Names } from '../NameFields';
import { BankingStep, type BankingStepProps } from './BankingStep';
import './strings';

interface Props extends BankingStepProps {
  /** May come later, but doesn't replace what was typed. */
  knownNames?: Names;
  onSubmit: (names: Names) => unknown;
  /** Where `onSubmit` gives nothing to wait for. */
  isBusy?: boolean;
  /** What the applicant agrees to by going on. */
  disclaimer?: ReactNode;
}

const UNKNOWN: Names = { firstName: '', lastName: '' };

/** Asks for the legal name. */
export function BankingNameStep(props: Props) {
  const { knownNames = UNKNOWN, onSubmit, isBusy = false, disclaimer, ...step } = props;
  // A change in `values` resets the form, but dirty fields are kept. If the applicant has typed a
  // first name and both known names then arrive, the typed first name stays and only the last name
  // is filled in.
  const form = useForm({
    mode: 'onTouched',
    resolver: valibotResolver(nameSchema),
    defaultValues: UNKNOWN,
    values: knownNames,
    resetOptions: { keepDirtyValues: true },
  });
  const { isValid } = form.formState;
  const { run, isBusy: isRunning } = useUninterrupted();
  const submit = () => run(form.handleSubmit((names) => onSubmit(names)));
  return (
    <BankingStep
      {...step}
      title={templateTs1('onboardingFirstLastNameTitle')}
      subtitle={templateTs1('editNameSubtitle')}
      isReady={isValid}
      isBusy={isBusy || isRunning}
      onSubmit={submit}
    >
      <Box gap="s">
        <NameFields form={form} product="Cash" onSubmit={submit} testID={step.testID} />
        {disclaimer}
      </Box>
    </BankingStep>
  );
}
