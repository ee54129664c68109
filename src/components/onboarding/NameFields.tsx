import { type UseFormReturn, useFormState } from 'react-hook-form';
import { Box } from 'vantu-ui/atoms/Box';
import type { ProductName } from 'vantu-ui/theme/productNames';
import {
  FirstNameControllerTextInput,
  LastNameControllerTextInput,
} from '@/core/forms/inputs/NameControllerTextInput';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

export type Names = { firstName: string; lastName: string };

interface Props {
  form: UseFormReturn<Partial<Names>, unknown, Names>;
  autoCapitalize?: 'none' | 'words';
  editable?: boolean;
  /** Where only one of them may be changed. */
  isEditable?: Record<keyof Names, boolean>;
  product?: ProductName;
  /** False where nothing need be typed. */
  autoFocusWithDelay?: boolean;
  /** The enter key of the last field goes on. */
  onSubmit: () => void;
  testID: string;
}

/** The fields for the legal name. */
export function NameFields(props: Props) {
  const {
    form,
    autoFocusWithDelay = true,
    onSubmit,
    testID,
    isEditable,
    editable = true,
    ...look
  } = props;
  const { control, setValue, setFocus } = form;
  const { errors } = useFormState({ control });
  const clear = (name: keyof Names) => () =>
    setValue(name, '', { shouldDirty: true, shouldValidate: true });
  // The rules mark a name that is missing without words.
  const isMissing = (name: keyof Names) => errors[name]?.message === ' ';
  return (
    <Box gap="s">
      <FirstNameControllerTextInput
        {...look}
        control={control}
        name="firstName"
        editable={editable && isEditable?.firstName !== false}
        label={templateTs1('nameFormFirstName')}
        errorMessage={isMissing('firstName') ? templateTs1('nameFormFirstNameMissing') : undefined}
        autoFocusWithDelay={autoFocusWithDelay}
        onClearPress={clear('firstName')}
        onEnterKeyPress={() => setFocus('lastName')}
        testID={`${testID}-first-name`}
      />
      <LastNameControllerTextInput
        {...look}
        control={control}
        name="lastName"
        editable={editable && isEditable?.lastName !== false}
        label={templateTs1('nameFormLastName')}
        errorMessage={isMissing('lastName') ? templateTs1('nameFormLastNameMissing') : undefined}
        onClearPress={clear('lastName')}
        onEnterKeyPress={onSubmit}
        testID={`${testID}-last-name`}
      />
    </Box>
  );
}
