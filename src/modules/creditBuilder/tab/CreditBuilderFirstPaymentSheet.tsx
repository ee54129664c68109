import {
  type NavigationProp,
  type ParamListBase,
  type RouteProp,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { useEffect } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { IconCircle } from 'vantu-ui/molecules/IconCircle';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CreditBuilderPocket } from '@/domain/creditBuilder/endpoints';
import './strings';

const TEST_ID = 'credit-builder-first-payment-sheet';

type SheetProps = {
  pocket: CreditBuilderPocket;
  /** The parameter by which the page below learns of that payment. */
  param: 'displayFirstPaymentSheet' | 'displayFirstCBPaymentSheet';
};

/** Once somebody has paid by hand for the first time, it offers to do that for them from now on. */
export function CreditBuilderFirstPaymentSheet({ pocket, param }: SheetProps) {
  const { pocket_id: pocketId, auto_pay, credit_builder_loan_terms: terms } = pocket;
  const hasUse = !auto_pay && terms?.loan_status === 'ACTIVE';
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const openSettings = useOpenRoute('CreditBuilderDetail', {
    screen: 'CreditBuilderAutopaySettings',
    params: { pocketId },
  });
  const { params } = useRoute<RouteProp<Record<string, { [param]?: boolean } | undefined>>>();
  const isAskedFor = params?.[param] === true;
  const { actionSheetRef, openSheet, closeSheet } = useSheet();
  useEffect(() => {
    if (!isAskedFor) return;
    if (hasUse) openSheet();
    navigation.setParams({ [param]: undefined });
  }, [isAskedFor, hasUse, openSheet, navigation, param]);
  const color = getProductButtonColor('CreditBuilder');
  return (
    <ActionSheet
      actionSheetRef={actionSheetRef}
      enableDynamicSizing
      accessibilityLabel={templateTs1('creditBuilderFirstPaymentSheetTitle')}
      analytics={['CreditBuilderFirstPaymentSheet']}
      testID={TEST_ID}
    >
      <Box padding="gutter" gap="m">
        <Box alignItems="center">
          <IconCircle name="MoneyMovementRecurring" product="CreditBuilder" />
        </Box>
        <Text accessibilityRole="header" variant="title-l-bold-corvel" textAlign="center">
          {templateTs1('creditBuilderFirstPaymentSheetTitle')}
        </Text>
        <Text variant="body-s-regular" color="contentSecondary" textAlign="center">
          {templateTs1('creditBuilderFirstPaymentSheetText')}
        </Text>
        <Box>
          <Button
            color={color}
            onPress={() => {
              closeSheet();
              openSettings();
            }}
            analytics={['CreditBuilderFirstPaymentAutopay']}
            testID={`${TEST_ID}-autopay`}
          >
            {templateTs1('creditBuilderFirstPaymentSheetButton')}
          </Button>
          <Button
            variant="tertiary"
            color={color}
            onPress={closeSheet}
            analytics={['CreditBuilderFirstPaymentLater']}
            testID={`${TEST_ID}-later`}
          >
            {templateTs1('creditBuilderFirstPaymentSheetLater')}
          </Button>
        </Box>
      </Box>
    </ActionSheet>
  );
}
