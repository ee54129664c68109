/*
 * Asks what should pay the loan. The page puts what it gets as children above the rows for adding
 * a debit card or a bank account, and the offer decides which of these rows appear. If the offer
 * takes neither, a message leads back to the offers instead. KnownMethods draws the customer's own
 * cards and accounts as a group of choices, with skeleton rows while they load and a message when
 * loading failed; it keeps no state and reports a choice by id.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { RightCheckmarkCell } from 'vantu-ui/molecules/cells/CheckmarkCell';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import { TransferIcon } from '@/components/accountIcons/TransferIcon';
import { QuestionPage } from '@/components/QuestionPage';
import { LoadFailedMessage } from '@/core/layout/LoadFailedMessage';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PosLoanOffer } from '@/domain/posLoan/endpoints';
import { selectedOfferPaymentMethodsAllowed } from '@/domain/posLoan/posLoanOffers';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { getAccountDescription, getAccountName } from '@/domain/transfers/texts/accountTexts';
import '@/core/layout/strings';
import './strings';

interface Props {
  /** What it takes can be added. */
  offer?: PosLoanOffer;
  /** What the customer has. */
  children?: ReactNode;
  testID: string;
}

/**
 * Asks what pays the loan: what the customer has, or something new. Its pages have the same names wherever a loan
 * is applied for.
 */
export const PaymentMethodsPage = ({ offer, children, testID }: Props) => (
  <QuestionPage
    title={templateTs1('posLoanPaymentTypeTitle')}
    subtitle={templateTs1('posLoanPaymentTypeSubtitle')}
    backgroundColor="backgroundSecondary"
    testID={testID}
  >
    <Card variant="flat" backgroundColor="backgroundTertiary">
      {children}
      <NewMethods offer={offer} />
    </Card>
  </QuestionPage>
);

function NewMethods({ offer }: Pick<Props, 'offer'>) {
  const navigation = useNavigation();
  const { isAchAllowed, isDebitAllowed } = selectedOfferPaymentMethodsAllowed(offer);
  // An offer must be there: without one, two false flags don't mean that it refuses cards and bank
  // accounts. The rows below then follow the flags, and with both false nothing is drawn.
  if (offer && !isAchAllowed && !isDebitAllowed) {
    return (
      <ListMessage
        title={templateTs1('posLoanPocketsOnlyTitle')}
        text={templateTs1('posLoanPocketsOnlyText')}
        buttonText={templateTs1('posLoanChooseOtherOffer')}
        buttonColor="productLoans"
        onPress={() =>
          navigation.dispatch(StackActions.popTo('PosLoanOnboardingOfferSelectionScreen'))
        }
        analytics={['PosLoanChooseOtherOffer']}
        testID="pos-loan-pockets-only"
      />
    );
  }
  // The line under the card row parts it from the bank row, so it goes when that row does: debit
  // alone gives one row with no border.
  return (
    <>
      {isDebitAllowed ? (
        <SmallCell
          LeftmostColumn={<VANTUIcon name="CardCard" size="sxl" product="Loans" />}
          leftColumnPrimaryLabel={templateTs1('posLoanAddDebitCard')}
          borderBottom={isAchAllowed}
          onPress={() => navigation.navigate('PosLoanOnboardingDebitCardEntryScreen')}
          analytics={['PosLoanAddDebitCard']}
          testID="pos-loan-add-debit-card"
        />
      ) : null}
      {isAchAllowed ? (
        <SmallCell
          LeftmostColumn={<VANTUIcon name="MoneyMovementBank" size="sxl" product="Loans" />}
          leftColumnPrimaryLabel={templateTs1('posLoanAddBankAccount')}
          onPress={() => navigation.navigate('PosLoanOnboardingAchManualEntryScreen')}
          analytics={['PosLoanAddBankAccount']}
          testID="pos-loan-add-bank-account"
        />
      ) : null}
    </>
  );
}

interface KnownMethodsProps {
  /** Those that can pay; absent until they are loaded. */
  accounts?: TransferAccount[];
  /**
   * Listed below the others, disabled, once accounts is there; left out, it counts as an empty
   * list.
   */
  expired?: TransferAccount[];
  /**
   * The account whose row is ticked; if it is absent or not among accounts, no row is.
   */
  payingId?: string;
  isLoading: boolean;
  onChoose: (id: string) => void;
  testID: string;
}

/** The cards and accounts that the customer has. */
export function KnownMethods(props: KnownMethodsProps) {
  const { accounts, expired = [], payingId, isLoading, onChoose, testID } = props;
  // Loading matters only as long as there is nothing to show. A reload with accounts at hand keeps
  // the list on screen, and an empty array goes on to the list too, since it isn't absent.
  if (!accounts && isLoading) {
    return ['first', 'second'].map((key) => <SmallCell key={key} skeleton borderBottom />);
  }
  // No accounts and no load under way is taken as a failed load, so isLoading must be true from
  // the start of the first one.
  if (!accounts) {
    return (
      <LoadFailedMessage
        title={templateTs1('posLoanMethodsLoadFailed')}
        buttonColor="productLoans"
        testID={`${testID}-failed`}
      />
    );
  }
  // Props shared by usable and expired rows. The key stays out, since React wants it given
  // directly and not in a spread object.
  const describe = (account: TransferAccount) => ({
    LeftmostColumn: <TransferIcon transferAccount={account} product="Loans" />,
    leftColumnPrimaryLabel: getAccountName(account),
    leftColumnSecondaryLabel: getAccountDescription({ baseAccount: account }),
    borderBottom: true,
    analytics: ['AccountSelectionDebitCardSelect'] as const,
    testID: `${testID}-${account.id}`,
  });
  // The radio group holds just the accounts that can be chosen; expired ones stand outside it.
  return (
    <>
      <Box role="radiogroup" aria-label={templateTs1('posLoanPaymentTypeTitle')}>
        {accounts.map((account) => (
          <RightCheckmarkCell
            key={account.id}
            {...describe(account)}
            multilineSecondaryLabel
            selected={account.id === payingId}
            onChange={() => onChoose(account.id)}
            product="Loans"
          />
        ))}
      </Box>
      {expired.map((account) => (
        <SmallCell
          key={account.id}
          {...describe(account)}
          leftColumnTertiaryLabel={templateTs1('posLoanOnboardingAccountSelectionDebitCardExpired')}
          disabled
          chevron={false}
        />
      ))}
    </>
  );
}
