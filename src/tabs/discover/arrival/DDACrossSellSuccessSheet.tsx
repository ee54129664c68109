/*
 * Shows the sheet that congratulates on a new account and suggests a first deposit. The main
 * button closes the sheet and goes to the transfer, while the other just closes it. Neither calls
 * onDismiss itself: it is handed to ActionSheet, so the parent learns of the end from the sheet's
 * dismissal.
 */
import type { Ref } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { ThemedImage } from 'vantu-ui/atoms/ThemedImage';
import { Button } from 'vantu-ui/molecules/button/Button';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useTransferNavigation } from '@/domain/transfers/useTransferNavigation';
import './strings';

/**
 * Also the prefix of the buttons' test ids, for example cross-sell-success-sheet-cta-button.
 */
const testID = 'cross-sell-success-sheet';

/**
 * The ref and closeSheet must come from the same useSheet, or the buttons would close another
 * sheet than the one shown.
 */
type Props = {
  actionSheetRef: Ref<SheetHandle>;
  closeSheet: () => void;
  onDismiss: () => void;
};

/** Congratulates on a new account, which is still empty. */
export function DDACrossSellSuccessSheet({ actionSheetRef, closeSheet, onDismiss }: Props) {
  // Fixes the kind of transfer to the one from a debit card, in line with the subtitle, which
  // speaks of adding money that way.
  const { navToTransfer } = useTransferNavigation({
    transferType: 'debit-card-to-pocket',
  });
  return (
    <ActionSheet
      actionSheetRef={actionSheetRef}
      enableDynamicSizing
      onDismiss={onDismiss}
      accessibilityLabel={templateTs1('ddaCrossSellSuccessSheetTitle')}
      analytics={['DDACrossSellSuccessSheet']}
      testID={testID}
    >
      <Box alignItems="center" padding="gutter" gap="s">
        <ThemedImage
          source={require('../../../../assets/images/crossSell/leafCard.webp')}
          width={140}
          height={140}
          resizeMode="contain"
          aria-hidden
        />
        <Text variant="title-m-bold-corvel" textAlign="center" accessibilityRole="header">
          {templateTs1('ddaCrossSellSuccessSheetTitle')}
        </Text>
        <Text variant="title-s-regular" color="contentSecondary" textAlign="center">
          {templateTs1('ddaCrossSellSuccessSheetSubtitle')}
        </Text>
        <Box alignSelf="stretch" marginTop="m" gap="s">
          <Button
            onPress={() => {
              // Closes first, so that the sheet isn't left open when the customer goes on to the
              // transfer.
              closeSheet();
              navToTransfer();
            }}
            analytics={['DDACrossSellSuccessCTAButton']}
            testID={`${testID}-cta-button`}
          >
            {templateTs1('ddaCrossSellSuccessSheetConfirm')}
          </Button>
          <Button
            variant="tertiary"
            onPress={closeSheet}
            analytics={['DDACrossSellSuccessSkipButton']}
            testID={`${testID}-skip-button`}
          >
            {templateTs1('ddaCrossSellSuccessSheetCancel')}
          </Button>
        </Box>
      </Box>
    </ActionSheet>
  );
}
