/*
 * Shows which account pays the loan, with a switch for autopay. The parent owns both values; the
 * one state kept here is whether the question about turning autopay off is open. A press on the
 * account cell goes to onChange. Switching autopay on reaches the parent at once, while switching
 * it off first opens the modal, whose answer then goes to the parent through the same callback.
 */
import { useState } from 'react';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { SwitchCell } from 'vantu-ui/molecules/cells/SwitchCell';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { renderLoanAccountIcon } from '@/components/accountIcons/renderLoanAccountIcon';
import { SpeedBumpModal } from '@/core/dialogs/SpeedBumpModal';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { getAccountDescription, getAccountName } from '@/domain/transfers/texts/accountTexts';
import './strings';

interface Props {
  testID: string;
  /** Absent as long as there is none. */
  account?: TransferAccount;
  onChange: () => void;
  isAutopayEnabled: boolean;
  /**
   * Gets false only from the modal's second button; the switch itself can pass on nothing but
   * true.
   */
  onAutopayToggle: (isEnabled: boolean) => void;
}

/** What pays the loan, and whether it does so by itself. */
export function PosLoanReviewPaymentMethod(props: Props) {
  const { testID, account, onChange, isAutopayEnabled, onAutopayToggle } = props;
  // While the question is open the switch still shows isAutopayEnabled, which stays true until the
  // customer confirms. Nothing has to be rolled back if they keep autopay.
  const [isAsking, setIsAsking] = useState(false);
  // Makes a handler for one answer: it closes the modal, then reports the value. Dismissing the
  // modal counts as keeping autopay, so that and the first button both use answer(true), which
  // sets the parent to the value it already has.
  const answer = (isEnabled: boolean) => () => {
    setIsAsking(false);
    onAutopayToggle(isEnabled);
  };
  return (
    <>
      <SectionTitle size="small" title={templateTs1('paymentMethod')} testID="payment-method" />
      <Card variant="flat" backgroundColor="backgroundTertiary" marginBottom="s" testID={testID}>
        <SmallCell
          LeftmostColumn={renderLoanAccountIcon(account)}
          leftColumnPrimaryLabel={nameAccount(account)}
          leftColumnSecondaryLabel={
            account && getAccountDescription({ baseAccount: account, useDescriptionSuffix: false })
          }
          multilinePrimaryLabel
          borderBottom
          onPress={onChange}
          analytics={['PosLoanReviewPaymentMethod']}
          testID="pos-loan-payment-method-button"
        />
        <SwitchCell
          LeftmostColumn={
            <CircleWell
              color="backgroundQuaternary"
              testID="pos-loan-review-autopay-icon-circle-well"
            >
              <VANTUIcon
                name="MoneyMovementRecurring"
                product="Loans"
                testID="pos-loan-review-autopay-icon"
              />
            </CircleWell>
          }
          leftColumnPrimaryLabel={templateTs1('autopayTitle')}
          value={isAutopayEnabled}
          onValueChange={(isEnabled) => (isEnabled ? onAutopayToggle(true) : setIsAsking(true))}
          product="Loans"
          analytics={['POSLoanReviewScreenAutopayButton']}
          testID="autopay"
        />
      </Card>
      <Text variant="title-xs-regular" color="contentTertiary" marginBottom="l">
        {templateTs1('posLoanOnboardingReviewTermsAndConditionsVostrel')}
      </Text>
      <SpeedBumpModal
        isVisible={isAsking}
        product="Loans"
        header={templateTs1('posLoanReviewAutopayOffTitle')}
        subheader={templateTs1('posLoanReviewAutopayOffText')}
        primaryButton={templateTs1('autopayKeepButton')}
        secondaryButton={templateTs1('autopayOffButton')}
        onPrimaryPress={answer(true)}
        onSecondaryPress={answer(false)}
        onRequestClose={answer(true)}
        testID="pos-loan-review-autopay"
      />
    </>
  );
}

/**
 * Without an account the label is the prompt to choose one.
 */
function nameAccount(account?: TransferAccount) {
  if (!account) return templateTs1('posLoanPaymentMethodButton');
  // The pocket is recognised by its displayed name, so both sides must come out as the very same
  // text; an account with another name keeps that name.
  const name = getAccountName(account);
  // Customers know the pocket that every account begins with by its card.
  return name === templateTs1('originalCheckingPocketName') ? templateTs1('vantuDebit') : name;
}
