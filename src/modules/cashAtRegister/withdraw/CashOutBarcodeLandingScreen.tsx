import { useState } from 'react';
import { Keyboard } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import CurrencyAmountInput from 'vantu-ui/molecules/currency/CurrencyAmountInput';
import { TransferIcon } from '@/components/accountIcons/TransferIcon';
import { useBarcodeCashFlyoutMenuPosition } from '@/components/flyout/menuPositions';
import { QuestionPage } from '@/components/QuestionPage';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  getAccountDescription,
  getAccountDisplayName,
} from '@/domain/transfers/texts/accountTexts';
import { getFeeText } from './getFeeText';
import { PocketFlyoutMenu } from './PocketFlyoutMenu';
import { useWithdrawCash } from './useWithdrawCash';
import '../strings';

/** Taking out cash as it was before the keypad: all in fields on one page. */
export function CashOutBarcodeLandingScreen() {
  const [amount, setAmount] = useState(0);
  const { pocket, setPocket, ...withdrawal } = useWithdrawCash(amount);
  const position = useBarcodeCashFlyoutMenuPosition();
  const [menu, setMenu] = useState<{ top: number }>();
  const closeMenu = () => position.resetTopPosition(() => setMenu(undefined));
  const openMenu = () => {
    Keyboard.dismiss();
    position.measureBox(() => setMenu({ top: position.flyoutTopPositionRef.current }));
  };
  return (
    <QuestionPage
      title={templateTs1('cashWithdrawLandingTitle')}
      subtitle={templateTs1('cashWithdrawLandingSubtitle')}
      footer={
        <Button
          color="productCash"
          disabled={!withdrawal.canContinue}
          onPress={withdrawal.goOn}
          analytics={['CashOutBarcodeContinueButton']}
          testID="cash-out-continue"
        >
          {templateTs1('continue')}
        </Button>
      }
      testID="cash-out-screen"
    >
      {withdrawal.hasFailed ? (
        <LoadFailedCard
          title={templateTs1('cashWithdrawLoadFailedTitle')}
          testID="cash-out-load-failed"
        />
      ) : (
        <Box ref={position.boxRef}>
          <Card variant="flat" paddingVertical="s">
            <CurrencyAmountInput
              label={templateTs1('cashWithdrawAmountLabel')}
              value={amount}
              onChangeText={setAmount}
              errorText={withdrawal.refusal}
              tooltipText={withdrawal.fee && getFeeText(withdrawal.fee, 'freeText')}
              autoFocusWithDelay
              product="Cash"
              testID="cash-out-amount"
            />
            <SmallCell
              LeftmostColumn={<TransferIcon transferAccount={pocket} product="Cash" />}
              leftColumnPrimaryLabel={getAccountDisplayName(pocket)}
              leftColumnSecondaryLabel={pocket && getAccountDescription({ baseAccount: pocket })}
              skeleton={!pocket}
              accessibilityHint={templateTs1('cashWithdrawBottomSheetHeader')}
              onPress={openMenu}
              analytics={['CashOutBarcodePocket']}
              testID="cash-out-pocket"
            />
          </Card>
        </Box>
      )}
      <Card variant="flat">
        <SmallCell
          leftColumnPrimaryLabel={templateTs1('cashWithdrawFeesLink')}
          accessibilityRole="link"
          onPress={() => openUrlInBrowser(config.FEES_BARCODE_URL)}
          analytics={['CashOutBarcodeFees']}
          borderBottom
          testID="cash-out-fees"
        />
        <SmallCell
          leftColumnPrimaryLabel={templateTs1('cashWithdrawAtmLink')}
          accessibilityRole="link"
          onPress={() => openUrlInBrowser(config.FIND_AN_ATM_URL)}
          analytics={['CashOutBarcodeFindATM']}
          testID="cash-out-atm"
        />
      </Card>
      {menu ? (
        <PocketFlyoutMenu {...menu} chosen={pocket} onChoose={setPocket} onDismiss={closeMenu} />
      ) : null}
    </QuestionPage>
  );
}
