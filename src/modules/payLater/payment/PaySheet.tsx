import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import type { RefObject } from 'react';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { PaySheetNavigationContainer } from '@/components/paySheet/PaySheetNavigationContainer';
import { templateTs1 } from '@/core/strings/templateTs1';
import { PaySheetProvider } from './PaySheetProvider';
import { PaySheetStack } from './PaySheetStack';
import './strings';

const HEIGHT = 361;

interface PaySheetProps {
  actionSheetRef: RefObject<SheetHandle | null>;
  loanId: string;
}

/**
 * Takes a payment on a loan: how much and with what. The screen below it learns of the payment by its
 * parameter `showLoanPaymentSuccessExperience`, and celebrates it.
 */
export function PaySheet({ actionSheetRef, loanId }: PaySheetProps) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const closePaySheet = () => actionSheetRef.current?.close();
  return (
    <ActionSheet
      actionSheetRef={actionSheetRef}
      snapPoints={[HEIGHT]}
      hasHeader={false}
      accessibilityLabel={templateTs1('paymentSheetMakeAPaymentTitle')}
      backgroundColor="backgroundPrimary"
      analytics={['PayLaterPaySheet']}
      testID="pay-sheet"
    >
      <PaySheetProvider loanId={loanId} closePaySheet={closePaySheet} parentNavigation={navigation}>
        <PaySheetNavigationContainer>
          <PaySheetStack onClose={closePaySheet} />
        </PaySheetNavigationContainer>
      </PaySheetProvider>
    </ActionSheet>
  );
}
