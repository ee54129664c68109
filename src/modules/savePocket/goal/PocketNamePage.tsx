import { valibotResolver } from '@hookform/resolvers/valibot';
import { useController, useForm } from 'react-hook-form';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Button } from 'vantu-ui/molecules/button/Button';
import { TextInput } from 'vantu-ui/molecules/textInput/TextInput';
import { QuestionPage } from '@/components/QuestionPage';
import { templateTs1 } from '@/core/strings/templateTs1';
import { NEW_SAVE_POCKET_MAX_LENGTH } from '@/domain/banking/pockets/pocketNames';
import { isWeb } from '@/platform/os';
import { uniquePocketNameSchema } from './uniquePocketNameSchema';
import './strings';

interface PocketNamePageProps {
  title: string;
  subtitle?: string;
  /** In the field at first. */
  name?: string;
  /** In lower case. */
  takenNames: string[];
  buttonText?: string;
  buttonAnalytics: AnalyticsPair;
  isBusy?: boolean;
  /** Given the name without spaces around it. */
  onSubmit: (name: string) => void;
  testID: string;
}

/** Asks for the name of a pocket that is new, or that gets another one. */
export function PocketNamePage({
  name = '',
  takenNames,
  isBusy,
  onSubmit,
  title,
  subtitle,
  buttonAnalytics,
  testID,
  buttonText,
}: PocketNamePageProps) {
  const { control, formState, handleSubmit, setValue } = useForm({
    mode: 'onChange',
    resolver: valibotResolver(uniquePocketNameSchema(takenNames)),
    defaultValues: { pocketName: name },
  });
  const { field, fieldState } = useController({ control, name: 'pocketName' });
  const submit = () => {
    if (!isBusy) void handleSubmit(({ pocketName }) => onSubmit(pocketName))();
  };
  return (
    <QuestionPage
      title={title}
      subtitle={subtitle}
      footer={
        <Button
          color="productSavings"
          disabled={!formState.isValid}
          loading={isBusy}
          analytics={buttonAnalytics}
          onPress={submit}
          testID={`${testID}-continue`}
        >
          {buttonText ?? templateTs1('continue')}
        </Button>
      }
      testID={`${testID}-screen`}
    >
      <TextInput
        ref={field.ref}
        label={templateTs1('savePocketGoalName')}
        value={field.value}
        onChangeText={field.onChange}
        onBlur={field.onBlur}
        onClearPress={() => setValue('pocketName', '', { shouldValidate: true })}
        maxLength={NEW_SAVE_POCKET_MAX_LENGTH}
        isError={fieldState.invalid}
        tooltip={fieldState.error?.message}
        autoFocusWithDelay={!isWeb()}
        onEnterKeyPress={submit}
        product="Savings"
        testID={`${testID}-input`}
      />
    </QuestionPage>
  );
}
