import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { InputCell } from 'vantu-ui/molecules/cells/InputCell';
import { SignInPage } from '@/components/codeEntry/SignInPage';
import { useScreenFocusTimer } from '@/core/hooks/useScreenFocusTimer';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useProfileNavigation } from '../useProfileNavigation';
import { formatEmployerAddress } from './formatEmployerAddress';
import { useEmployerAddress } from './useEmployerAddress';
import './strings';

export function EditEmployerAddressSelectionScreen() {
  const { navigate } = useProfileNavigation();
  const { address, isLoading } = useEmployerAddress();
  useScreenFocusTimer('EditEmployerAddressSelection');
  const edit = () => navigate('EditEmployerAddress');
  return (
    <SignInPage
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
    </SignInPage>
  );
}
