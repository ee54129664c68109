/*
 * Collects the details of one person or entity and puts them into the list of beneficiaries that
 * came with the route. The list is always handled whole: submitting replaces or appends one entry,
 * removing leaves one out, and both hand the result to goOn. That saves a list of one or none at
 * once and sends a longer one to the percentage page, where it is saved. Leaving before then
 * changes nothing.
 */
import { valibotResolver } from '@hookform/resolvers/valibot';
import type { RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { QuestionPage } from '@/components/QuestionPage';
import { ConfirmDialogModal } from '@/core/dialogs/ConfirmDialog';
import { SelectDropdown } from '@/core/forms/addressEntry/SelectDropdown';
import { DateOfBirthControllerTextInput } from '@/core/forms/inputs/DateOfBirthControllerTextInput';
import { TextInputController } from '@/core/forms/inputs/TextInputController';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { InvestBeneficiary } from '@/domain/invest/endpoints';
import '@/components/onboarding/strings';
import type { InvestNavigation, InvestRoutes } from '../routes';
import {
  type BeneficiaryForm,
  linkBeneficiarySchema,
  toBeneficiary,
  toForm,
} from './beneficiaryForm';
import { ContactFields } from './ContactFields';
import { useSaveBeneficiaries } from './useSaveBeneficiaries';
import './strings';

interface Props {
  navigation: InvestNavigation;
  route: RouteProp<InvestRoutes, 'InvestLinkBeneficiaryScreen'>;
}

const TEST_ID = 'invest-link-beneficiary-screen';
/**
 * The labels are looked up once, while the module loads. Imports run before this line, so the
 * strings are registered by then.
 */
const KINDS = [
  { value: 'PERSON', label: templateTs1('investPersonPlaceholder') },
  { value: 'ENTITY', label: templateTs1('investEntityPlaceholder') },
];

/** Names one beneficiary, or changes what is known of one. */
export function InvestLinkBeneficiaryScreen({ navigation, route }: Props) {
  const { beneficiaries, index } = route.params;
  // Compared with undefined because 0 is a valid index, that of the first beneficiary. Without an
  // index, somebody new is being added.
  const edited = index === undefined ? undefined : beneficiaries[index];
  // Compares the objects themselves, so two beneficiaries with the same name stay distinct. For
  // somebody new this is the whole list. If it isn't empty, the percentage page follows on submit,
  // and the button says so.
  const others = beneficiaries.filter((one) => one !== edited);
  const { save, isLoading } = useSaveBeneficiaries({
    name: 'InvestLinkBeneficiaryScreen',
    navigation,
  });
  // A field is checked when it is first left and on each change from then on. The defaults count
  // for the first render only.
  const { control, formState, handleSubmit, setValue } = useForm<
    BeneficiaryForm,
    unknown,
    BeneficiaryForm
  >({
    mode: 'onTouched',
    resolver: valibotResolver(linkBeneficiarySchema),
    defaultValues: toForm(edited),
  });
  // Watched so that the page renders again when the kind changes, which swaps the date of birth
  // for a contact and a formation date. The dropdown isn't a registered input, so it sets the
  // value by hand and asks for validation, or isValid would still be that of the previous kind.
  const type = useWatch({ control, name: 'type' });
  const isEntity = type === 'ENTITY';

  /** Whoever is alone gets all; else the customer says who gets how much. */
  const goOn = (all: InvestBeneficiary[], isRemoval = false) =>
    all.length > 1
      ? navigation.navigate('InvestBeneficiaryPercentage', { beneficiaries: all, isRemoval })
      : save(all, { isRemoval });
  // The callback runs only if the form is valid. Adding to a list of one makes two, so the
  // percentage page follows; editing the only beneficiary saves right away.
  const submit = handleSubmit((form) => {
    // Shares are fractions, so 1 is everything. That is right for a first beneficiary, and with
    // more of them the percentage page replaces it. An edited one keeps the share held so far.
    const changed = toBeneficiary(form, edited?.percentage ?? 1);
    return goOn(
      edited
        ? beneficiaries.map((one) => (one === edited ? changed : one))
        : [...beneficiaries, changed],
    );
  });
  const field = { control, product: 'Invest', editable: !isLoading } as const;
  return (
    <QuestionPage
      title={templateTs1(edited ? 'investBeneficiaryEditTitle' : 'investBeneficiaryNewTitle')}
      footer={
        <Box gap="s">
          <Button
            color="productInvest"
            disabled={!formState.isValid}
            loading={isLoading}
            onPress={() => void submit()}
            analytics={['InvestLinkBeneficiaryButton']}
            testID={`${TEST_ID}-button`}
          >
            {templateTs1(others.length > 0 ? 'next' : 'done')}
          </Button>
          {edited ? (
            <RemoveButton
              name={edited.name}
              disabled={isLoading}
              onConfirm={() => {
                // If one of two is removed, the one left may hold 0.4, and no percentage page
                // follows to correct that, so the share is raised to 1. If one of three is
                // removed, two are left and the customer splits anew. If the last is removed, an
                // empty list is saved.
                const [first, ...more] = others;
                const isAlone = first !== undefined && more.length === 0;
                void goOn(isAlone ? [{ ...first, percentage: 1 }] : others, true);
              }}
            />
          ) : null}
        </Box>
      }
      testID={TEST_ID}
    >
      <Box gap="xs">
        <SelectDropdown
          label={templateTs1('investBeneficiaryTypeLabel')}
          items={KINDS}
          selectedItem={KINDS.find(({ value }) => value === type)}
          setSelectedItem={({ value }) =>
            setValue('type', value as BeneficiaryForm['type'], { shouldValidate: true })
          }
          dropdownHeight={120}
          editable={!isLoading}
          marginBottom="m"
          testID={`${TEST_ID}-type`}
        />
        <TextInputController
          {...field}
          name="name"
          label={templateTs1(
            isEntity ? 'investEntityNamePlaceholder' : 'investFullNamePlaceholder',
          )}
          autoCapitalize="words"
          autoFocusWithDelay={!edited}
          testID={`${TEST_ID}-name`}
        />
        {isEntity ? (
          <>
            <TextInputController
              {...field}
              name="primary_contact"
              label={templateTs1('investPrimaryContactPlaceholder')}
              autoCapitalize="words"
              testID={`${TEST_ID}-primary-contact`}
            />
            <DateOfBirthControllerTextInput
              {...field}
              key="formation_date"
              name="formation_date"
              label={templateTs1('investFormationDatePlaceholder')}
              autoComplete="off"
              testID={`${TEST_ID}-formation-date`}
            />
          </>
        ) : (
          <DateOfBirthControllerTextInput
            {...field}
            key="dob"
            name="dob"
            label={templateTs1('dateOfBirthPlaceholderText')}
            autoComplete="off"
            testID={`${TEST_ID}-dob`}
          />
        )}
        <ContactFields {...field} testID={TEST_ID} />
      </Box>
    </QuestionPage>
  );
}

/**
 * The button is disabled during a save, so that a removal can't start on top of it.
 */
interface RemoveButtonProps {
  name: string;
  disabled: boolean;
  onConfirm: () => void;
}

/**
 * Pressing the button only opens the dialog. The removal starts from the confirmation there.
 */
function RemoveButton({ name, disabled, onConfirm }: RemoveButtonProps) {
  const [asks, setAsks] = useState(false);
  return (
    <>
      <Button
        variant="tertiary"
        color="productInvest"
        disabled={disabled}
        onPress={() => setAsks(true)}
        analytics={['InvestRemoveBeneficiaryButton']}
        testID={`${TEST_ID}-remove`}
      >
        {templateTs1('investBeneficiaryRemove')}
      </Button>
      <ConfirmDialogModal
        isVisible={asks}
        header={templateTs1('investBeneficiaryRemoveHeader', { name })}
        primaryBody={templateTs1('investBeneficiaryRemoveText')}
        product="Invest"
        confirmButtonText={templateTs1('investBeneficiaryRemoveConfirm')}
        onConfirmPress={() => {
          // Closed first, because onConfirm may open the percentage page while this one stays
          // mounted beneath it. The dialog would still be open on the way back.
          setAsks(false);
          onConfirm();
        }}
        onCancelPress={() => setAsks(false)}
        testID={`${TEST_ID}-remove-dialog`}
      />
    </>
  );
}
