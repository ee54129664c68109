import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { InputCell } from 'vantu-ui/molecules/cells/InputCell';
import { QuestionPage } from '@/components/QuestionPage';
import type { FormAddress } from '@/core/forms/address/addressShapes';
import { useScreenFocusTimer } from '@/core/monitoring/useScreenFocusTimer';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useProfileNavigation } from '../useProfileNavigation';
import { useEmployerAddress } from './useEmployerAddress';
import './strings';

export function EditEmployerAddressSelectionScreen() {
  const { navigate } = useProfileNavigation();
  const { address, isLoading } = useEmployerAddress();
  useScreenFocusTimer('EditEmployerAddressSelection');
  const edit = () => navigate('EditEmployerAddress');
  return (
    <QuestionPage
      title={templateTs1('profileDetailsBaseEmployerAddressScreenHeader')}
      footer={
        <Button
          analytics={['ProfileEditEmployerAddressSelectionButton']}
          onPress={edit}
          testID="edit-employer-address-selection-button"
        >
          {templateTs1('continue')}
        </Button>
      }
      testID="edit-employer-address-selection"
    >
      <Box backgroundColor="backgroundSecondary" borderRadius={16} paddingHorizontal="s">
        <InputCell
          leftColumnPrimaryLabel={templateTs1('profileDetailsEmployerAddressScreenHeader')}
          leftColumnSecondaryLabel={address && formatEmployerAddress(address)}
          skeleton={isLoading}
          onPress={edit}
          analytics={['ProfileEditEmployerAddressSelectionCell']}
          testID="edit-employer-address-selection-cell"
        />
      </Box>
    </QuestionPage>
  );
}

/** The first line, and below it what is known of the place. */
export function formatEmployerAddress(address: FormAddress): string {
  const { addressLine1, city, state, postalCode } = address;
  const place = [city, state].filter(Boolean).join(', ');
  const lastLine = [place, postalCode].filter(Boolean).join(' ');
  return lastLine ? `${addressLine1}\n${lastLine}` : addressLine1;
}
