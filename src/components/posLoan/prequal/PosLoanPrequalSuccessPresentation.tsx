import { ThemedImage } from 'vantu-ui/atoms/ThemedImage';
import { Button } from 'vantu-ui/molecules/button/Button';
import { PageTitle } from 'vantu-ui/molecules/CopyHeader';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { useEndsWaiting } from 'vantu-ui/overlay/useEndsWaiting';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { templateTs1 } from '@/core/strings/templateTs1';
import { PosLoanPrequalCategoryEligibleItemsSheet } from './PosLoanPrequalCategoryEligibleItemsSheet';
import { formatPrequalAmount, PrequalOffers, type PrequalOffersProps } from './PrequalOffers';
import './strings';

interface Props extends PrequalOffersProps {
  onContinue: () => void;
}

const PICTURE = require('../../../../assets/images/posLoan/posLoanFtux/PosLoanFtuxCharm1.png');
const TEST_ID = 'pos-loan-prequal-success';

/** How much the shopper could borrow, and what any part of it would cost. */
export function PosLoanPrequalSuccessPresentation(props: Props) {
  const { onContinue, ...offers } = props;
  const { preQualifiedAmount } = offers;
  const { actionSheetRef, openSheet } = useSheet();
  useEndsWaiting();

  return (
    <ScrollLayout
      keyboardShouldPersistTaps="handled"
      footer={
        <Button
          color="productLoans"
          onPress={onContinue}
          analytics={['PosLoanPrequalSuccessContinueButton']}
          testID={`${TEST_ID}-button`}
        >
          {templateTs1('posLoanPrequalContinueButton')}
        </Button>
      }
      testID={TEST_ID}
    >
      <ThemedImage source={PICTURE} width={96} height={96} alignSelf="center" aria-hidden />
      <PageTitle
        alignCenter
        title={
          preQualifiedAmount === undefined
            ? templateTs1('posLoanPrequalSuccessTitleWithoutAmount')
            : templateTs1('posLoanPrequalSuccessTitle', {
                amount: formatPrequalAmount(preQualifiedAmount),
              })
        }
        subtitle={templateTs1('posLoanPrequalSuccessSubtitle')}
        testID={TEST_ID}
      />
      <PrequalOffers {...offers} testID={TEST_ID} />
      <Button
        variant="tertiary"
        color="productLoans"
        onPress={openSheet}
        analytics={['PosLoanPrequalEligibleItemsButton']}
        testID={`${TEST_ID}-eligible-items`}
      >
        {templateTs1('posLoanPrequalEligibleItemsButton')}
      </Button>
      <PosLoanPrequalCategoryEligibleItemsSheet actionSheetRef={actionSheetRef} />
    </ScrollLayout>
  );
}
