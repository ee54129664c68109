import { type RefObject, useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Bulletin } from 'vantu-ui/molecules/cards/Bulletin';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import { type SheetHandle, useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  AVAILABILITY_FLAG_KEYS,
  type BankingAvailabilityFlagKey,
} from '@/domain/banking/availability/availabilityFlags';
import {
  getFeatureNameByFlagKey,
  getFeatureNameByFlagKeys,
} from '@/domain/banking/availability/featureNames';
import './strings';

type FeaturesProps = { features: BankingAvailabilityFlagKey[] };

export function BankingFeatureUnusualActivityBanner({ features }: FeaturesProps) {
  const [isClosed, setIsClosed] = useState(false);
  const { actionSheetRef, openSheet } = useSheet();
  if (isClosed) return null;
  return (
    <>
      <Bulletin
        header={templateTs1('bankingUnusualActivityBannerHeader')}
        subheader={templateTs1('bankingUnusualActivityBannerSubheader')}
        icon="CardLostStolen"
        analytics={['BankingUnusualActivityBanner', { features }]}
        buttonText={templateTs1('learnMoreButton')}
        onPress={openSheet}
        onClose={() => setIsClosed(true)}
        testID="balance-feature-unusual-activity"
      />
      <BankingFeatureUnusualActivityActionSheet
        actionSheetRef={actionSheetRef}
        features={features}
        testID="balance-feature-unusual-activity-action-sheet"
      />
    </>
  );
}

type SheetProps = {
  actionSheetRef: RefObject<SheetHandle | null>;
  features: BankingAvailabilityFlagKey[];
  testID: string;
};

/** Of features with one name, such as transfers to a bank and between pockets, some may go on. */
export const getPausedNames = (features: BankingAvailabilityFlagKey[]): string[] =>
  getFeatureNameByFlagKeys(features).map((name) => {
    const isPartly = AVAILABILITY_FLAG_KEYS.some(
      (key) => getFeatureNameByFlagKey(key) === name && !features.includes(key),
    );
    return isPartly ? templateTs1('bankingUnusualActivityPartlyPaused', { name }) : name;
  });

/** What the customer can't do while the account is looked into. */
function BankingFeatureUnusualActivityActionSheet(props: SheetProps) {
  const { actionSheetRef, features, testID } = props;
  return (
    <ActionSheet
      actionSheetRef={actionSheetRef}
      hasHeader
      headerText={templateTs1('bankingUnusualActivityActionSheetHeader')}
      enableDynamicSizing
      analytics={['BankingFeatureUnusualActivityActionSheet']}
      testID={testID}
    >
      <Box paddingHorizontal="gutter" paddingBottom="xl" gap="l">
        <Box gap="xs" testID={`${testID}-container`}>
          <Line>{templateTs1('bankingUnusualActivityActionSheetBody')}</Line>
          {getPausedNames(features).map((name) => (
            <Line key={name}>{templateTs1('unorderedListText', { text: name })}</Line>
          ))}
          <Line>{templateTs1('bankingUnusualActivityActionSheetDisclaimer')}</Line>
        </Box>
        <Button
          onPress={() => actionSheetRef.current?.close()}
          analytics={['BankingFeatureUnusualActivityActionSheetCloseButton']}
          testID={`${testID}-close-button`}
        >
          {templateTs1('close')}
        </Button>
      </Box>
    </ActionSheet>
  );
}

const Line = ({ children }: { children: string }) => (
  <Text variant="body-s-regular" color="contentSecondary">
    {children}
  </Text>
);
