import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { TextInput } from 'vantu-ui/molecules/textInput/TextInput';
import { USER_CHECKLIST_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { invalidateTags } from '@/core/api/invalidateTags';
import { SelectDropdown } from '@/core/forms/addressEntry/SelectDropdown';
import { useLoader } from '@/core/loader/useLoader';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useCreateChecklistMutation } from './testDataApi';

const TYPES = [
  { label: 'Onboarding', value: 'ONBOARDING' },
  { label: 'Banking', value: 'STANDALONE' },
] as const;

/** Gives the account an activation checklist to begin with. */
export function TestChecklistFeatures() {
  const { navigate } = useNavigation();
  const dispatch = useAppDispatch();
  const userId = useAppSelector(selectUserId);
  const [type, setType] = useState<(typeof TYPES)[number] | undefined>(TYPES[0]);
  const [variant, setVariant] = useState('1.9C');
  const [createChecklist, { isLoading }] = useCreateChecklistMutation();
  useLoader({ isLoading, variant: 'translucent' });

  const create = async () => {
    if (!type) return;
    try {
      await createChecklist({ userId, type: type.value, variant: variant.toUpperCase() }).unwrap();
    } catch {
      dispatch(showErrorModal({ headerText: 'Error creating checklist', buttonText: 'close' }));
      return;
    }
    // Only now is there another one to read.
    invalidateTags(dispatch, [USER_CHECKLIST_CACHE_TAG]);
    navigate('AccountActivationChecklist', { product: 'Points' });
  };

  return (
    <Box gap="m">
      <SelectDropdown
        label="Select Checklist Type"
        items={[...TYPES]}
        selectedItem={type}
        setSelectedItem={({ value }) => setType(TYPES.find((known) => known.value === value))}
        testID="test-checklist-type-selector"
      />
      <TextInput
        label="Input Checklist Variant"
        value={variant}
        onChangeText={setVariant}
        testID="test-banking-checklist-input"
      />
      <Button
        variant="secondary"
        onPress={create}
        analytics={['TestAccountBankingFeatures']}
        testID="test-banking-checklist-btn"
      >
        Create
      </Button>
    </Box>
  );
}
