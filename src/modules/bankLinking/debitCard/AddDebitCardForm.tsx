import { Button } from 'vantu-ui/molecules/button/Button';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { useScanCard } from '@/components/camera/useScanCard';
import { QuestionPage } from '@/components/QuestionPage';
import { CardFields } from '@/core/cardData/CardFields';
import { useCardFields } from '@/core/cardData/useCardFields';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectUserCanViewBankingCardOCREnabled } from '@/domain/bankingUser/bankingFeatureSelectors';
import './strings';

interface AddDebitCardFormProps {
  handleOnSubmit: () => void;
  isGetWalletDeviceLoading: boolean;
  product?: ProductName;
}

const testID = 'debit-card-number-entry';

/** Takes a card, typed or scanned, for the vault alone. */
export function AddDebitCardForm(props: AddDebitCardFormProps) {
  const { handleOnSubmit, isGetWalletDeviceLoading: isAdding, product = 'Brand' } = props;
  const { fields, isComplete } = useCardFields();
  const { scannedCard, scanCard } = useScanCard(fields.onChange);
  const mayScan = useAppSelector(selectUserCanViewBankingCardOCREnabled);
  const color = getProductButtonColor(product);
  return (
    <QuestionPage
      title={templateTs1('debitCardHeader')}
      subtitle={templateTs1('debitCardSubheader')}
      footer={
        <>
          <Button
            color={color}
            disabled={!isComplete}
            loading={isAdding}
            onPress={handleOnSubmit}
            analytics={['DebitCardEntryContinueTap']}
            testID={`${testID}-continue-button`}
          >
            {templateTs1('addDebitCardButton')}
          </Button>
          {mayScan && scanCard ? (
            <Button
              variant="tertiary"
              color={color}
              disabled={isAdding}
              onPress={scanCard}
              analytics={['DebitCardEntryScanTap']}
              testID="scan-card-button"
            >
              {templateTs1('tamloScanCard')}
            </Button>
          ) : null}
        </>
      }
      testID={testID}
    >
      <CardFields service="ZARROW" {...fields} scannedCard={scannedCard} />
    </QuestionPage>
  );
}
