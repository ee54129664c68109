/*
 * Shows a sheet that gives the customer the support phone number, with a single button below. The
 * sheet holds no state and doesn't close itself: the caller opens it through the ref and decides
 * in `onPress` what the button does.
 */
import type { Ref } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Button } from 'vantu-ui/molecules/button/Button';
import { CopyHeader } from 'vantu-ui/molecules/CopyHeader';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

interface Props {
  /**
   * Only passed on to the sheet and never read here, so a callback ref works as well as an object.
   */
  actionSheetRef: Ref<SheetHandle>;
  snapPoints?: (number | string)[];
  /**
   * The button does nothing beyond this, so a caller that wants the sheet closed has to do it
   * here.
   */
  onPress: () => void;
  product?: ProductName;
}

/** For customers who can't get at what would let them in. */
export function ContactSupportSheet(props: Props) {
  // The product colours both the icon and the button. The default height is 55 percent, and a
  // caller with other needs replaces the whole list of snap points.
  const { actionSheetRef, snapPoints = ['55%'], onPress, product = 'Brand' } = props;
  return (
    <ActionSheet
      actionSheetRef={actionSheetRef}
      analytics={['ContactSupportSheet']}
      snapPoints={snapPoints}
      backgroundColor="backgroundPrimary"
      headerBackgroundColor="backgroundPrimary"
      accessibilityLabel={templateTs1('customerServiceTitle')}
      testID="contact-support-sheet"
    >
      <Box flex={1} justifyContent="space-between" paddingHorizontal="gutter" paddingBottom="l">
        <Box alignItems="center">
          <VANTUIcon name="AccountSupport" size="huge" product={product} />
          <CopyHeader
            alignCenter
            title={templateTs1('customerServiceTitle')}
            subtitle={templateTs1('customerServiceSubtitle', {
              phone: config.CUSTOMER_SUPPORT_PHONE,
            })}
          />
        </Box>
        <Button
          color={getProductButtonColor(product)}
          analytics={['ContactSupportSheetDoneButton']}
          onPress={onPress}
          testID="contact-support-sheet-done"
        >
          {templateTs1('done')}
        </Button>
      </Box>
    </ActionSheet>
  );
}
