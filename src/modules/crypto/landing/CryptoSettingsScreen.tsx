import { Spacer } from 'vantu-ui/atoms/Spacer';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CryptoNavigation } from '../routes';
import '../history/strings';
import './strings';

/** What belongs to no coin alone. */
export const CryptoSettingsScreen = ({ navigation }: { navigation: CryptoNavigation }) => (
  <ScrollLayout testID="crypto-settings-screen">
    <Spacer vertical="m" />
    <Card testID="crypto-settings-card">
      <SmallCell
        LeftmostColumn={<VANTUIcon name="GenericFeeCircle" color="productCryptoPrimary" />}
        leftColumnPrimaryLabel={templateTs1('cryptoTransactionHistoryTitle')}
        borderBottom
        onPress={() => navigation.navigate('CryptoTransactionHistory', { fromSettings: true })}
        analytics={['CryptoSettingsTransactionHistory']}
        testID="crypto-transaction-history-cell"
      />
      <SmallCell
        LeftmostColumn={<VANTUIcon name="MoneyMovementRecurring" color="productCryptoPrimary" />}
        leftColumnPrimaryLabel={templateTs1('cryptoRecurringBuysCellLabel')}
        onPress={() =>
          navigation.navigate('CryptoRecurringBuys', { fromTransactionDetails: false })
        }
        analytics={['CryptoSettingsRecurringBuys']}
        testID="crypto-recurring-buys-cell"
      />
    </Card>
  </ScrollLayout>
);
