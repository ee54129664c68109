import { useState } from 'react';
import { AutocompleteTextInput } from 'vantu-ui/molecules/textInput/AutocompleteTextInput';
import { TextInput } from 'vantu-ui/molecules/textInput/TextInput';
import type { TextInputProps } from 'vantu-ui/molecules/textInput/textInputProps';
import { GallerySample } from './GallerySample';

const clear = () => {};

export const GalleryTextInputs = () => (
  <>
    <GallerySample label="Empty, with a hint">
      <Field label="First name" tooltip="As it stands on your ID" testID="first-name" />
    </GallerySample>
    <GallerySample label="Filled, with a clear button">
      <Field label="E-mail" initial="ada@tamlo.example" onClearPress={clear} testID="email" />
    </GallerySample>
    <GallerySample label="Error, with a link">
      <Field
        label="Code"
        initial="12"
        isError
        tooltip="That code has expired."
        tooltipLink="Send a new one"
        product="Invest"
      />
    </GallerySample>
    <GallerySample label="Label and placeholder always shown; leading text; counter">
      <Field
        label="Username"
        placeholder="yourname"
        leadingText="@"
        alwaysShowValue
        maxLength={20}
        rightNode="CharacterCounter"
        testID="username"
      />
    </GallerySample>
    <GallerySample label="Long label, long value">
      <Field
        label="The name of the company that pays you your wages every other Friday"
        initial="Consolidated Amalgamated Widgets of Northern Montana, Incorporated"
      />
    </GallerySample>
    <GallerySample label="Pickers">
      <StatePicker />
      <Field label="Home address" onPress={clear} rightNode="Add" />
      <Field label="Home address" initial="1 Main Street" onPress={clear} rightNode="Edit" />
    </GallerySample>
    <GallerySample label="With suggestions">
      <AddressSearch />
    </GallerySample>
    <GallerySample label="Not editable">
      <Field label="Phone number" initial="(555) 123-4567" editable={false} />
    </GallerySample>
    <GallerySample label="Large text in a large row, no label">
      <Field
        placeholder="Name your pocket"
        alwaysShowValue
        variant="large"
        textInputBoxVariant="rowLarge"
      />
    </GallerySample>
    <GallerySample label="Without a frame">
      <Field
        label="Note"
        initial="For the rent"
        textInputBoxVariant="minimum"
        dangerouslyHideTooltip
      />
    </GallerySample>
    <GallerySample label="With a check box">
      <Field label="Employer" checkBoxSelected checkBoxOnChange={clear} checkBoxVariant="box" />
    </GallerySample>
  </>
);

type SampleProps = Omit<TextInputProps, 'onChangeText' | 'value'> & { initial?: string };

function Field({ initial = '', ...props }: SampleProps) {
  const [value, setValue] = useState(initial);
  return <TextInput {...props} value={value} onChangeText={setValue} />;
}

const STATES = ['Montana', 'District of Columbia'];

function StatePicker() {
  const [choice, setChoice] = useState(-1);
  return (
    <TextInput
      label="State"
      value={STATES[choice]}
      rightNode="ChevronDown"
      boxAccessibilityRole="combobox"
      aria-live="polite"
      onPress={() => setChoice((choice + 1) % STATES.length)}
      testID="state"
    />
  );
}

const STREETS = ['1 Main Street', '1 Market Street', '12 Mill Road'];

function AddressSearch() {
  const [value, setValue] = useState('');
  const [isOpen, setIsOpen] = useState(false);
  const found = STREETS.filter((street) => street.startsWith(value)).map((header) => ({
    id: header,
    header,
    subheader: 'Bentonville, AR',
    isDefault: false,
  }));
  const byHand = { id: 'by-hand', header: 'Type the address in full', isDefault: true };
  return (
    <AutocompleteTextInput
      label="Home address"
      tooltip="Enter your street address."
      isError
      value={value}
      onChangeText={(text) => {
        setValue(text);
        setIsOpen(text !== '');
      }}
      onBlur={() => setIsOpen(false)}
      predictions={[...found, byHand]}
      showPredictions={isOpen}
      onPredictionPress={({ header }) => {
        setValue(header);
        setIsOpen(false);
      }}
      onPredictionsClose={() => setIsOpen(false)}
      testID="address"
    />
  );
}
