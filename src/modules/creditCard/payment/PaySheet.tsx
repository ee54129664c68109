import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { type RefObject, useState } from 'react';
import { useThemedWindowDimensions } from 'vantu-ui/hooks/useThemedWindowDimensions';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import {
  DEFAULT_ACTION_SHEET_HEIGHT,
  MIN_ACTION_SHEET_HEIGHT,
} from '@/components/keypad/amountSheets';
import { PaySheetNavigationContainer } from '@/components/paySheet/PaySheetNavigationContainer';
import { templateTs1 } from '@/core/strings/templateTs1';
import { PaySheetProvider } from './PaySheetProvider';
import { PaySheetStack } from './PaySheetStack';
import './strings';

/** Takes a payment to the credit card: how much, from where and when. */
export function PaySheet({ actionSheetRef }: { actionSheetRef: RefObject<SheetHandle | null> }) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { height } = useThemedWindowDimensions();
  const [isPaying, setIsPaying] = useState(false);
  const closePaySheet = () => actionSheetRef.current?.close();
  return (
    <ActionSheet
      actionSheetRef={actionSheetRef}
      snapPoints={[Math.max(height * DEFAULT_ACTION_SHEET_HEIGHT, MIN_ACTION_SHEET_HEIGHT)]}
      hasHeader={false}
      // Whoever closed it meanwhile wouldn't hear how the payment ended.
      isDismissible={!isPaying}
      accessibilityLabel={templateTs1('creditCardPayChooseAmount')}
      backgroundColor="backgroundPrimary"
      analytics={['CreditCardPaySheet']}
      testID="pay-sheet"
    >
      <PaySheetProvider
        closePaySheet={closePaySheet}
        setIsPaying={setIsPaying}
        parentNavigation={navigation}
      >
        <PaySheetNavigationContainer>
          <PaySheetStack onClose={closePaySheet} />
        </PaySheetNavigationContainer>
      </PaySheetProvider>
    </ActionSheet>
  );
}
