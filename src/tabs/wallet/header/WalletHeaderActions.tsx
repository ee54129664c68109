/*
 * Puts two actions side by side in the header: adding a card, and the scan button, which brings
 * its own navigation and renders nothing on web.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { NavigationHeaderAction } from 'vantu-ui/organisms/header/NavigationHeaderAction';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import { TamloButton } from './TamloButton';
import '../strings';

/** What can be done from the wallet at any time: add a card, and pay. */
export const WalletHeaderActions = () => (
  <Box flexDirection="row" alignItems="center" gap="m">
    <AddCardButton onPress={useOpenRoute('Wallet', { screen: 'AddCardScreen', params: {} })} />
    <TamloButton />
  </Box>
);

/**
 * The route that it's given has empty params, so unlike the one in TamloButton it doesn't ask to
 * go on to the scanner.
 */
const AddCardButton = ({ onPress }: { onPress?: () => void }) => (
  <NavigationHeaderAction
    icon="GenericPlusCircleLine"
    accessibilityLabel={templateTs1('addDebitOrCreditCardButton')}
    onPress={onPress}
    analytics={['AddCardToWallet']}
    testID="add-card-nav-button"
  />
);
