import { valibotResolver } from '@hookform/resolvers/valibot';
import { useForm } from 'react-hook-form';
import { nameSchema } from '@/core/forms/schemas/personSchemas';
import { useUninterrupted } from '@/core/loader/useUninterrupted';
import { FormPage, type FormPageOptions } from './FormPage';
import { NameFields, type Names } from './NameFields';

export type { Names };

interface Props extends FormPageOptions {
  headerText: string;
  subheaderText?: string;
  /** May come later, but doesn't replace what was typed. */
  initialFormState?: Names;
  /** Lets the names go on as they were given. */
  allowInitialValue?: boolean;
  autoCapitalize?: 'none' | 'words';
  onSubmit: (names: Names) => unknown;
  testID?: string;
}

const NOT_GIVEN: Names = { firstName: '', lastName: '' };

/** Asks for the customer's legal name. */
export function NameForm(props: Props) {
  const {
    headerText,
    subheaderText,
    initialFormState = NOT_GIVEN,
    allowInitialValue = false,
    autoCapitalize,
    onSubmit,
    ...page
  } = props;
  const { testID = 'first-last-name-form' } = page;
  const form = useForm({
    resolver: valibotResolver(nameSchema),
    defaultValues: NOT_GIVEN,
    values: initialFormState,
    resetOptions: { keepDirtyValues: true },
  });
  const { isDirty } = form.formState;
  const { run, isBusy } = useUninterrupted();
  const submit = () => run(form.handleSubmit((names) => onSubmit(names)));
  return (
    <FormPage
      {...page}
      title={headerText}
      subtitle={subheaderText}
      buttonAnalytics={['FirstLastNameFormButton']}
      buttonTestID={`${testID}-button`}
      isReady={isDirty || allowInitialValue}
      isBusy={page.isBusy || isBusy}
      onSubmit={submit}
      testID={testID}
    >
      <NameFields
        form={form}
        autoCapitalize={autoCapitalize}
        product={page.product}
        onSubmit={submit}
        testID={testID}
      />
    </FormPage>
  );
}
