import type { ComponentProps } from 'react';
import { Keyboard } from 'react-native';
import { TextInput } from 'vantu-ui/molecules/textInput/TextInput';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { OptionSheet } from './OptionSheet';

interface Props
  extends Omit<ComponentProps<typeof OptionSheet<string>>, 'actionSheetRef' | 'title' | 'testID'> {
  label: string;
  /** Heads the sheet, where the label doesn't. */
  title?: string;
  placeholder: string;
  /** Of the field, and with "-sheet" of what it opens. */
  testID: string;
}

/** A field that is filled in by choosing one of several answers. */
export function ChoiceInput({ label, title = label, placeholder, testID, ...choice }: Props) {
  const { actionSheetRef, openSheet } = useSheet();
  const chosen = choice.options.find(({ key }) => key === choice.selectedKey);
  return (
    <>
      <TextInput
        label={label}
        value={chosen?.label ?? ''}
        placeholder={placeholder}
        rightNode="ChevronDown"
        onPress={() => {
          Keyboard.dismiss();
          openSheet();
        }}
        dangerouslyHideTooltip
        product={choice.product ?? 'Cash'}
        testID={testID}
      />
      <OptionSheet
        {...choice}
        title={title}
        actionSheetRef={actionSheetRef}
        testID={`${testID}-sheet`}
      />
    </>
  );
}
