/*
 * Offers two automatic ways to buy crypto, round-ups and recurring buys, as two rows of one card.
 * They leave by different paths: round-ups belong to the banking settings and are opened through
 * useOpenRoute, while recurring buys are a crypto route reached with the navigation passed in.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CryptoNavigation } from '../routes';
import './strings';

/** Ways to buy without thinking of it. */
export function CryptoAutoBuySection({ navigation }: { navigation: CryptoNavigation }) {
  // A hook, so it is called while rendering, and what it returns is the press handler. The target
  // is nested: BankingSettings is the route, Roundups the screen inside it, and isModal goes to
  // that inner screen.
  const openRoundUps = useOpenRoute('BankingSettings', {
    screen: 'Roundups',
    params: { isModal: true },
  });
  // Only the first row has a border, as it separates the two; a row added at the end would need
  // one above it too.
  return (
    <Box marginHorizontal="gutter">
      <SectionTitle
        title={templateTs1('cryptoAutoBuyTitle')}
        testID="crypto-aut-buy-section-title"
      />
      <Card testID="crypto-auto-buy-card">
        <SmallCell
          LeftmostColumn={
            <VANTUIcon name="MoneyMovementRoundUp" size="sxl" color="productCryptoPrimary" />
          }
          leftColumnPrimaryLabel={templateTs1('cryptoAutoBuyRoundUpsLabel')}
          leftColumnSecondaryLabel={templateTs1('cryptoAutoBuyRoundUpsText')}
          multilineSecondaryLabel
          chevron
          borderBottom
          onPress={openRoundUps}
          analytics={['CryptoAutoBuyRoundUps']}
          testID="crypto-round-ups-cell"
        />
        <SmallCell
          LeftmostColumn={
            <VANTUIcon name="MoneyMovementRecurring" size="sxl" color="productCryptoPrimary" />
          }
          leftColumnPrimaryLabel={templateTs1('cryptoAutoBuyRecurringBuysLabel')}
          onPress={() => navigation.navigate('CryptoRecurringBuys')}
          analytics={['CryptoAutoBuyRecurringBuys']}
          testID="crypto-recurring-buys-cell"
        />
      </Card>
    </Box>
  );
}
