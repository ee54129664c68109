import { Box } from 'vantu-ui/atoms/Box';
import { NavigationHeaderAction } from 'vantu-ui/organisms/header/NavigationHeaderAction';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

interface LoanNavButtonsProps {
  /** Absent where the page is about several loans, or none. */
  loanId?: string;
  /** Where help is asked for. */
  origin: string;
}

/** What the header of a page about loans leads to: help, and the settings of its loan. */
export const LoanNavButtons = ({ loanId, origin }: LoanNavButtonsProps) => (
  <Box flexDirection="row" alignItems="center" gap="xs">
    <ChatNavButton loanId={loanId} origin={origin} />
    {loanId ? <ManageLoanNavButton loanId={loanId} /> : null}
  </Box>
);

function ChatNavButton({ loanId, origin }: LoanNavButtonsProps) {
  const params = { origin, loanId };
  const open = useOpenRoute('Profile', { screen: 'PayLaterChatSelectionPage', params });
  return (
    <NavigationHeaderAction
      icon="AccountSupport"
      accessibilityLabel={templateTs1('payLaterChatNavBarButton')}
      onPress={open}
      analytics={['PayLaterChatNavButton']}
      testID="chat-nav-button"
    />
  );
}

function ManageLoanNavButton({ loanId }: { loanId: string }) {
  const open = useOpenRoute('PayLater', { screen: 'ManageLoan', params: { loanId } });
  return (
    <NavigationHeaderAction
      icon="GenericSettings"
      accessibilityLabel={templateTs1('loanSettings')}
      onPress={open}
      analytics={['ManageLoanNavButton']}
      testID="manage-nav-button"
    />
  );
}
