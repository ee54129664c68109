import type { Ref } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useStepColors } from '../useStepColors';
import '../strings';

interface Props {
  actionSheetRef: Ref<SheetHandle>;
  onEnterItin: () => void;
  onGoWithout: () => void;
}

/** What applicants without a Social Security number can do. */
export function NoSsnActionSheet({ actionSheetRef, onEnterItin, onGoWithout }: Props) {
  const { buttonColor } = useStepColors();
  return (
    <ActionSheet
      actionSheetRef={actionSheetRef}
      enableDynamicSizing
      headerText={templateTs1('onboardingNoSsnSheetTitle')}
      analytics={['NoSsnActionSheet']}
      testID="no-ssn-sheet"
    >
      <Box paddingHorizontal="gutter" paddingBottom="l" gap="m">
        <Text variant="body-s-regular" color="contentSecondary">
          {templateTs1('onboardingNoSsnSheetBody')}
        </Text>
        <Button
          color={buttonColor}
          analytics={['NoSsnEnterItinButton']}
          onPress={onEnterItin}
          testID="no-ssn-enter-itin"
        >
          {templateTs1('onboardingNoSsnEnterItin')}
        </Button>
        <Button
          variant="tertiary"
          color={buttonColor}
          analytics={['NoSsnGoWithoutButton']}
          onPress={onGoWithout}
          testID="no-ssn-go-without"
        >
          {templateTs1('onboardingNoSsnGoWithout')}
        </Button>
      </Box>
    </ActionSheet>
  );
}
