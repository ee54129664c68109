import { CopyHeader } from 'vantu-ui/molecules/CopyHeader';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

const TEST_ID = 'pos-loan-income-check-learn-more';

export const PosLoanIncomeCheckLearnMoreScreen = () => (
  <ScrollLayout backgroundColor="backgroundSecondary" testID={TEST_ID}>
    <CopyHeader
      title={templateTs1('posLoanPrequalIncomeCheckLearnMoreScreenTitle')}
      titleVariant="title-m-bold-corvel"
      subtitle={templateTs1('posLoanPrequalIncomeCheckLearnMoreScreenBody')}
      subtitleVariant="body-s-regular"
      subtitleColor="contentSecondary"
      testID={TEST_ID}
    />
  </ScrollLayout>
);
