import { valibotResolver } from '@hookform/resolvers/valibot';
import { useForm } from 'react-hook-form';
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import type { ProductName } from 'vantu-ui/theme/productNames';
import {
  FirstNameControllerTextInput,
  LastNameControllerTextInput,
} from '@/core/forms/inputs/NameControllerTextInput';
import { nameSchema } from '@/core/forms/schemas/personSchemas';
import { templateTs1 } from '@/core/strings/templateTs1';
import { OnboardingPage } from './OnboardingPage';
import './strings';

export type Names = { firstName: string; lastName: string };

interface Props {
  headerText: string;
  subheaderText?: string;
  buttonText: string;
  /** May come later, but doesn't replace what was typed. */
  initialFormState?: Names;
  /** Lets the names go on as they were given. */
  allowInitialValue?: boolean;
  autoCapitalize?: 'none' | 'words';
  product?: ProductName;
  isLoading?: boolean;
  /** How far the application has come. */
  withProgressBar?: boolean;
  /** What the application is for. */
  withBanner?: boolean;
  onSubmit: (names: Names) => unknown;
  testID?: string;
}

const NOT_GIVEN: Names = { firstName: '', lastName: '' };

/** Asks for the customer's legal name. */
export function NameForm(props: Props) {
  const { initialFormState = NOT_GIVEN, allowInitialValue = false, autoCapitalize } = props;
  const { product = 'Brand', testID = 'first-last-name-form' } = props;
  const { control, formState, handleSubmit, setFocus, setValue } = useForm({
    resolver: valibotResolver(nameSchema),
    defaultValues: NOT_GIVEN,
    values: initialFormState,
    resetOptions: { keepDirtyValues: true },
  });
  const submit = handleSubmit((names) => props.onSubmit(names));
  const clear = (name: keyof Names) => setValue(name, '', { shouldDirty: true });
  return (
    <OnboardingPage
      title={props.headerText}
      subtitle={props.subheaderText}
      withProgressBar={props.withProgressBar ?? false}
      withBanner={props.withBanner ?? false}
      footer={
        <Button
          color={getProductButtonColor(product)}
          disabled={!formState.isDirty && !allowInitialValue}
          loading={props.isLoading || formState.isSubmitting}
          analytics={['FirstLastNameFormButton']}
          onPress={() => void submit()}
          testID={`${testID}-button`}
        >
          {props.buttonText}
        </Button>
      }
      testID={testID}
    >
      <Box gap="s">
        <FirstNameControllerTextInput
          control={control}
          name="firstName"
          label={templateTs1('nameFormFirstName')}
          autoCapitalize={autoCapitalize}
          product={product}
          autoFocusWithDelay
          onClearPress={() => clear('firstName')}
          onEnterKeyPress={() => setFocus('lastName')}
          testID={`${testID}-first-name`}
        />
        <LastNameControllerTextInput
          control={control}
          name="lastName"
          label={templateTs1('nameFormLastName')}
          autoCapitalize={autoCapitalize}
          product={product}
          onClearPress={() => clear('lastName')}
          onEnterKeyPress={() => void submit()}
          testID={`${testID}-last-name`}
        />
      </Box>
    </OnboardingPage>
  );
}
