import { Divider } from 'vantu-ui/atoms/Divider';
import { Text } from 'vantu-ui/atoms/Text';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { XSmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { Header } from 'vantu-ui/molecules/Header';
import { DetailsRow } from '@/components/transactions/DetailsRow';
import { useOpener } from '@/core/navigation/useOpenRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CreditCardTransaction } from '@/domain/creditCard/endpoints';
import { CreditCardTransactionIcon } from '../CreditCardTransactionIcon';
import { getAmountFormatted, getPointsFormatted, isTransactionPurchase } from '../transactionTexts';
import './strings';

type SectionProps = { transaction: CreditCardTransaction; testID: string };

/** What it was, how much, and what it earned. */
export function HeaderSection({ transaction, testID }: SectionProps) {
  const { status, client_display } = transaction;
  const isPending = status === 'PENDING';
  const hasFailed = status === 'FAILED';
  const points = getPointsFormatted(transaction);
  const opener = useOpener();
  const openPoints =
    points &&
    opener([
      'Points',
      {
        screen: 'PointsEntryDetailsScreen',
        params: { id: points.id, isModal: true, canClose: true },
      },
    ]);
  // What a purchase is like is settled with it.
  const isUnsettled = isPending && isTransactionPurchase(transaction);
  const subtitle = isUnsettled ? undefined : client_display.description;
  return (
    <Card paddingHorizontal="s" marginBottom="m" testID={`${testID}-card`}>
      <Header
        eyebrow={client_display.title}
        eyebrowAccessibilityRole="header"
        title={getAmountFormatted(transaction)}
        titleLineThrough={hasFailed}
        italic={isPending}
        customSubheader={
          subtitle && (
            <Text
              variant="title-xs-regular"
              color={hasFailed ? 'red' : 'contentSecondary'}
              marginTop="tiny"
              testID={`${testID}-subheader`}
            >
              {subtitle}
            </Text>
          )
        }
        rightNode={<CreditCardTransactionIcon transaction={transaction} testID={testID} />}
        testID={testID}
      />
      {points ? (
        <>
          <Divider />
          <XSmallCell
            LeftColumnPrimary={
              <Text variant="title-s-regular" color="contentSecondary">
                {templateTs1('tamloPointsExplainerHeader')}
              </Text>
            }
            RightColumnPrimary={
              <Text variant="title-s-regular" color={points.color}>
                {points.text}
              </Text>
            }
            chevron={openPoints !== undefined}
            onPress={openPoints}
            analytics={['CreditCardTransactionPoints']}
            testID={`${testID}-points`}
          />
        </>
      ) : null}
    </Card>
  );
}

const PENDING_TEXTS: { [Type in CreditCardTransaction['type']]?: string } = {
  PURCHASE: 'Purchase',
  PAYMENT: 'Payment',
  STATEMENT_CREDIT: 'StatementCredit',
};

/** What happens next with money that is still on its way. */
export function PendingSection({ transaction, testID }: SectionProps) {
  const kind = PENDING_TEXTS[transaction.type];
  if (transaction.status !== 'PENDING' || !kind) return null;
  return (
    <Card paddingHorizontal="s" marginBottom="m" testID={`${testID}-card`}>
      <Header
        eyebrow={templateTs1(`creditCardTransaction${kind}PendingTitle`)}
        subheader={templateTs1(`creditCardTransaction${kind}PendingDescription`)}
        testID={testID}
      />
    </Card>
  );
}

/** The lines that the back end wrote about it. */
export function DetailsSection({ transaction, testID }: SectionProps) {
  const { details = [] } = transaction.client_display;
  if (details.length === 0) return null;
  return (
    <Card testID={testID}>
      {details.map(({ title, value }, index) => (
        <DetailsRow
          key={title}
          title={title}
          subtitle={value}
          borderBottom={index < details.length - 1}
          testID={`${testID}-${title}`}
        />
      ))}
    </Card>
  );
}
