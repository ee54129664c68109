import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { useSpeedBumpDialog } from '@/core/dialogs/useSpeedBumpDialog';
import { createNavigationCashAdvanceCloseButton } from '@/core/header/confirmingCloseButtons';
import { InfoButton } from '@/core/header/headerButtons';
import { screenOptions } from '@/core/header/navigationHeader';
import { usePaymentInDoubt } from '@/domain/transfers/execution/usePaymentInDoubt';

type Options = {
  /** Names the screen in analytics. */
  name: string;
  showBackButton?: boolean;
  onInfo?: () => void;
};

/** Lets the customer leave the whole flow from any of its pages, and asks first. */
export function useRequestHeader({ name, showBackButton = true, onInfo }: Options) {
  const navigation = useNavigation();
  const { showDialog } = useSpeedBumpDialog();
  const inDoubt = usePaymentInDoubt({ to: 'cash advance' });
  useLayoutEffect(() => {
    const closeButton = createNavigationCashAdvanceCloseButton({
      navigation,
      showDialog,
      body: inDoubt,
      exitButtonAnalytics: [`${name}Close`],
      primaryButtonDialogAnalytics: [`${name}CloseStay`],
      secondaryButtonDialogAnalytics: [`${name}CloseLeave`],
    });
    navigation.setOptions(
      screenOptions({
        headerBackVisible: showBackButton,
        headerRight: () => (
          <Box flexDirection="row" alignItems="center" gap="s">
            {onInfo ? <InfoButton onPress={onInfo} analytics={[`${name}Info`]} /> : null}
            {closeButton()}
          </Box>
        ),
      }),
    );
  }, [navigation, showDialog, inDoubt, name, showBackButton, onInfo]);
}
