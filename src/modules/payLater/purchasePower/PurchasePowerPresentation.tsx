import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { CopyHeader } from 'vantu-ui/molecules/CopyHeader';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { hasCents } from '@/domain/transfers/accounts/transferTerms';
import { PurchasePowerCellList } from './PurchasePowerCellList';
import './strings';

const BAG = require('../../../../assets/images/posLoan/posLoanFtux/PosLoanFtuxCharm1.png');
const CALENDAR = require('../../../../assets/images/posLoan/posLoanFtux/PosLoanFtuxCharm2.png');
const RECEIPT = require('../../../../assets/images/posLoan/posLoanFtux/PosLoanFtuxCharm3.png');

interface PurchasePowerPresentationProps {
  /** Dollars. */
  purchasePowerAmount: number;
  onStartShopping: () => void;
  onPastPurchases: () => void;
}

/** How much the customer can still buy and pay later, and how that works. */
export function PurchasePowerPresentation(props: PurchasePowerPresentationProps) {
  const { purchasePowerAmount, onStartShopping, onPastPurchases } = props;
  const amount = toCurrencyFormat(purchasePowerAmount, hasCents(purchasePowerAmount));
  return (
    <ScrollLayout
      product="Loans"
      footer={
        <>
          <Button
            color="productLoans"
            accessibilityRole="link"
            onPress={onStartShopping}
            analytics={['PurchasePowerStartShopping']}
            testID="purchase-power-start-shopping"
          >
            {templateTs1('purchasePowerStart')}
          </Button>
          <Button
            variant="tertiary"
            color="productLoans"
            onPress={onPastPurchases}
            analytics={['PurchasePowerPastPurchases']}
            testID="purchase-power-past-purchases"
          >
            {templateTs1('purchasePowerPastPurchases')}
          </Button>
        </>
      }
      testID="purchase-power"
    >
      <CopyHeader
        alignCenter
        title={templateTs1('purchasePowerTitle', { amount })}
        subtitle={templateTs1('purchasePowerSubtitle')}
        testID="purchase-power"
      />
      <PurchasePowerCellList
        purchasePowerList={[
          {
            rightText: templateTs1('purchasePowerShop'),
            imageSource: BAG,
            testID: 'purchase-power-shop',
          },
          {
            leftText: templateTs1('purchasePowerChoose'),
            imageSource: CALENDAR,
            testID: 'purchase-power-choose',
          },
          {
            rightText: templateTs1('purchasePowerReview'),
            imageSource: RECEIPT,
            testID: 'purchase-power-review',
          },
        ]}
      />
      <Text variant="title-xs-regular" color="contentSecondary" textAlign="center" marginBottom="m">
        {templateTs1('purchasePowerNote')}
      </Text>
    </ScrollLayout>
  );
}
