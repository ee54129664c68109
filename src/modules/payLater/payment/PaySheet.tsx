import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { type RefObject, useState } from 'react';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { PaySheetNavigationContainer } from '@/components/paySheet/PaySheetNavigationContainer';
import { templateTs1 } from '@/core/strings/templateTs1';
import { type PaySheetChoices, PaySheetProvider } from './PaySheetProvider';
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
  // They outlast the sheet, which closes while the customer adds something to pay with.
  const [choices, choose] = useState<PaySheetChoices>({});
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
      <PaySheetProvider
        loanId={loanId}
        choices={choices}
        choose={choose}
        closePaySheet={closePaySheet}
        parentNavigation={navigation}
      >
        <PaySheetNavigationContainer>
          <PaySheetStack onClose={closePaySheet} />
        </PaySheetNavigationContainer>
      </PaySheetProvider>
    </ActionSheet>
  );
}
