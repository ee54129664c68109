import type { Ref } from 'react';
import { Text } from 'vantu-ui/atoms/Text';
import { BulletText } from 'vantu-ui/molecules/BulletText';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

const ITEMS = Array.from(
  { length: 12 },
  (_, index) => `posLoanPrequalCategoryEligibleItems${index + 1}`,
);
const TEST_ID = 'pos-loan-prequal-eligible-items';

/** What a pay-later loan can buy. */
export const PosLoanPrequalCategoryEligibleItemsSheet = ({
  actionSheetRef,
}: {
  actionSheetRef: Ref<SheetHandle>;
}) => (
  <ActionSheet
    actionSheetRef={actionSheetRef}
    hasHeader
    headerText={templateTs1('posLoanPrequalCategoryEligibleItemsTitle')}
    snapPoints={['50%']}
    analytics={['PosLoanPrequalCategoryEligibleItemsSheet']}
    testID={TEST_ID}
  >
    <ActionSheetScrollLayout testID={`${TEST_ID}-list`}>
      <Text variant="body-s-regular" color="contentSecondary" marginBottom="m">
        {templateTs1('posLoanPrequalCategoryEligibleItemsDescription')}
      </Text>
      {ITEMS.map((key) => (
        <BulletText key={key} text={templateTs1(key) ?? ''} />
      ))}
    </ActionSheetScrollLayout>
  </ActionSheet>
);
