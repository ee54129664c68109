import { useNavigation } from '@react-navigation/native';
import { Box } from 'vantu-ui/atoms/Box';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { Task } from 'vantu-ui/molecules/Task';
import { toDateFormatInLocalTimezone } from '@/core/dates/formatDate';
import { toCurrencyFormat } from '@/core/format/currency';
import { Loaded } from '@/core/layout/Loaded';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetBankingRecurringTransfersQuery } from '@/domain/banking/bankingApi';
import type { BankingPocket, RecurringTransfer } from '@/domain/banking/endpoints';
import { selectTransferAccountById } from '@/domain/transfers/accounts/transferAccountSelectors';
import { getAccountName } from '@/domain/transfers/texts/accountTexts';
import { TransferFrequencyTextMap } from '@/domain/transfers/texts/frequencyTexts';
import { useAutomaticTransfers } from './useAutomaticTransfers';
import '../strings';

/** What goes into a pocket by itself, when that reaches its goal, and the way to have more do so. */
export function AutomaticTransfers({ pocket }: { pocket: BankingPocket }) {
  const userId = useAppSelector(selectUserId);
  return (
    <Loaded
      query={useGetBankingRecurringTransfersQuery({ userId })}
      // Whoever took it that there are none might set up the same transfer again.
      skeleton={null}
      failedTitle={templateTs1('savePocketAutomaticLoadFailed')}
      failedTestID="save-pocket-automatic-failed"
    >
      {(all) => <Transfers pocket={pocket} all={all} />}
    </Loaded>
  );
}

function Transfers({ pocket, all }: { pocket: BankingPocket; all: RecurringTransfer[] }) {
  const { transfers, reachDate, setUp } = useAutomaticTransfers(pocket, all);
  const isFirst = transfers.length === 0;
  if (isFirst && !setUp) return null;
  return (
    <Box>
      {isFirst ? null : (
        <>
          <SectionTitle
            title={templateTs1('savePocketAutomaticTitle')}
            subtitle={
              reachDate &&
              templateTs1('savePocketReachDate', {
                date: toDateFormatInLocalTimezone(reachDate, 'lt_month_sn_day_ln_year'),
              })
            }
            testID="save-pocket-automatic"
          />
          <Card marginBottom="m">
            {transfers.map((transfer, index) => (
              <TransferRow
                key={transfer.id}
                transfer={transfer}
                borderBottom={index < transfers.length - 1}
              />
            ))}
          </Card>
        </>
      )}
      {setUp ? (
        <Task
          header={templateTs1(
            isFirst ? 'savePocketRecurringTaskHeader' : 'savePocketNextRecurringTaskHeader',
          )}
          subHeader={templateTs1(
            isFirst ? 'savePocketRecurringTaskSubheader' : 'savePocketNextRecurringTaskSubheader',
          )}
          height="wrap"
          multilineSecondaryLabel
          product="Savings"
          onPress={setUp}
          analytics={['SavePocketRecurringTask']}
          testID="save-pocket-recurring-task"
        />
      ) : null}
    </Box>
  );
}

type TransferRowProps = { transfer: RecurringTransfer; borderBottom: boolean };

function TransferRow({ transfer, borderBottom }: TransferRowProps) {
  const { navigate } = useNavigation();
  const { id: transferId, amount, frequency, next_transfer_date } = transfer;
  const userId = useAppSelector(selectUserId);
  const source = useAppSelector(
    selectTransferAccountById({ userId, accountId: transfer.source_id }),
  );
  // An account that is gone keeps the name it had.
  const name = getAccountName(source) || transfer.source_name;
  const openDetails = () =>
    navigate('MoveMoney', { screen: 'RecurringTransferDetails', params: { transferId } });
  return (
    <SmallCell
      LeftmostColumn={<VANTUIcon name="GenericCalendar" size="sxl" product="Savings" />}
      leftColumnPrimaryLabel={TransferFrequencyTextMap[frequency]}
      leftColumnSecondaryLabel={templateTs1('savePocketTransferFrom', { name })}
      leftColumnTertiaryLabel={
        frequency === 'UPON_DIRECT_DEPOSIT'
          ? undefined
          : templateTs1('savePocketNextTransfer', {
              date: toDateFormatInLocalTimezone(next_transfer_date, 'st_month_sn_day'),
            })
      }
      multilinePrimaryLabel
      multilineSecondaryLabel
      rightColumnPrimaryLabel={toCurrencyFormat(amount)}
      chevron
      borderBottom={borderBottom}
      onPress={openDetails}
      analytics={['SavePocketRecurringTransfer']}
      testID={`save-pocket-transfer-${transferId}`}
    />
  );
}
