import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import Checkmark from 'vantu-ui/atoms/Checkmark';
import { BigCell } from 'vantu-ui/molecules/cells/baseCells';
import { CellText } from 'vantu-ui/molecules/cells/CellText';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { useAsTimePasses } from '@/core/hooks/useAsTimePasses';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { RdcStatusType } from '@/domain/transactions/endpoints';
import type { TransactionVariant } from '@/domain/transactions/getTransactionVariant';
import {
  rdcTransactionCellDate,
  toTransactionAmount,
  transactionCellDate,
} from '@/domain/transactions/transactionFormats';
import { isBillPayType, isRDCTransferType } from '@/domain/transactions/transactionKinds';
import { getEarnings } from './getEarnings';
import { TransactionIcon } from './TransactionIcon';
import '@/domain/crypto/strings';
import '@/domain/transactions/strings';

export interface TransactionCellProps {
  amount: number;
  isDebit: boolean;
  category: string;
  date: string;
  /** What the row is called. */
  description: string;
  location?: string;
  trnCode?: string;
  variant: TransactionVariant;
  rdcStatus?: RdcStatusType;
  isCanceled?: boolean;
  isDisputed?: boolean;
  isCryptoRecurring?: boolean;
  /** What the transaction earned: dollars of cash back, and points. */
  rewards?: readonly { amount: number }[];
  points?: readonly { payout: number }[];
  loanTransactionType?: string;
  isSelectable?: boolean;
  isSelected?: boolean;
  chevron?: boolean;
  showBottomBorder?: boolean;
  onPress?: () => void;
  analytics?: AnalyticsPair;
  testID: string;
}

const MARK_LAYOUT = { alignSelf: 'center' } as const;

/** One row of account activity. */
export function TransactionCell(props: TransactionCellProps) {
  const { variant, trnCode, isDebit, isSelectable, isSelected = false, onPress, testID } = props;
  const status = getCellStatus(props);
  // Whoever picks a row goes by its place and date, which need the room.
  const [firstEarned, secondEarned] = status || isSelectable ? [] : getEarnings(props);
  const amount = toTransactionAmount(props.amount, isDebit);
  const hasComeIn = !isDebit && variant === 'posted';
  const canLieAhead = isRDCTransferType(trnCode) || isBillPayType(trnCode);
  const toCellDate = canLieAhead ? rdcTransactionCellDate : transactionCellDate;
  const date = useAsTimePasses(() => toCellDate(props.date));
  return (
    <BigCell
      {...(isSelectable && {
        accessibilityRole: 'checkbox',
        accessibilityState: { checked: isSelected },
        'aria-checked': isSelected,
      })}
      LeftmostColumn={
        <TransactionIcon
          category={props.category}
          variant={variant}
          trnCode={trnCode}
          isDebit={isDebit}
          loanTransactionType={props.loanTransactionType}
          testID={testID}
        />
      }
      LeftColumnPrimary={
        <TransactionName isPending={variant === 'pending'} testID={testID}>
          {props.description}
        </TransactionName>
      }
      leftColumnSecondaryLabel={[
        props.isCryptoRecurring ? templateTs1('cryptoRecurringBuy') : props.location,
        date,
      ]
        .filter(Boolean)
        .join(' · ')}
      multilineSecondaryLabel
      RightColumnPrimary={
        status?.hasNotMoved ? <StruckAmount amount={amount} testID={testID} /> : undefined
      }
      rightColumnPrimaryLabel={hasComeIn ? { text: amount, color: 'accentG' } : amount}
      rightColumnSecondaryLabel={status ?? firstEarned}
      RightColumnTertiary={
        secondEarned && (
          <CellText cellTextVariant="secondary" color={secondEarned.color}>
            {secondEarned.text}
          </CellText>
        )
      }
      RightmostColumn={
        isSelectable ? (
          <Checkmark
            variant="box"
            isPartOfControl
            selected={isSelected}
            onChange={onPress}
            analytics={['TransactionSelect']}
            testID={`${testID}-checkmark`}
          />
        ) : undefined
      }
      rightmostColumnLayoutProps={MARK_LAYOUT}
      italicized={variant === 'pending'}
      chevron={props.chevron ?? false}
      borderBottom={props.showBottomBorder}
      hapticFeedback={isSelectable}
      onPress={onPress}
      analytics={props.analytics}
      dd-action-name={testID}
      testID={testID}
    />
  );
}

type Row = Pick<TransactionCellProps, 'variant' | 'rdcStatus' | 'isCanceled' | 'isDisputed'>;
/** What stands under the amount. */
type CellStatus = { text: string; color: ColorKey; hasNotMoved?: boolean };

const failed = (text: string): CellStatus => ({ text, color: 'accentE', hasNotMoved: true });

export function getCellStatus(row: Row): CellStatus | undefined {
  const { variant, rdcStatus, isCanceled, isDisputed } = row;
  if (rdcStatus === 'DECLINED') return failed(templateTs1('transactionCellDeclined'));
  if (rdcStatus === 'CHECK_RETURNED') return failed(templateTs1('transactionCellReturned'));
  if (isCanceled) return failed(templateTs1('transactionCellCanceled'));
  if (variant === 'failed') return failed(templateTs1('transactionCellFailed'));
  if (isDisputed) return { text: templateTs1('transactionCellDisputed'), color: 'accentD' };
  return variant === 'pending'
    ? { text: templateTs1('transactionCellPending'), color: 'contentSecondary' }
    : undefined;
}

type TransactionNameProps = { children: string; isPending: boolean; testID: string };

/** Beside a large amount many a name doesn't fit on one line; the test id is the cell's. */
export const TransactionName = ({ children, isPending, testID }: TransactionNameProps) => (
  <CellText
    cellTextVariant="primaryMedium"
    state={isPending ? 'italicized' : 'default'}
    numberOfLines={3}
    testID={`${testID}-left-col-1`}
  >
    {children}
  </CellText>
);

/** Stands in a cell for money that never moved; the test id is the cell's. */
export const StruckAmount = ({ amount, testID }: { amount: string; testID: string }) => (
  <CellText
    cellTextVariant="primaryMedium"
    state="disabled"
    textDecorationLine="line-through"
    testID={`${testID}-right-col-1`}
  >
    {amount}
  </CellText>
);
