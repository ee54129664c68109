import { Card } from 'vantu-ui/molecules/cards/Card';
import { DetailsRow } from '@/components/transactions/DetailsRow';
import { toDateAndTimeFormat } from '@/core/dates/formatDate';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../details/strings';
import './strings';

export const GlobalTransferRefundDetailsCard = ({
  transactionDate,
}: {
  transactionDate: string;
}) => (
  <Card testID="global-transfer-refund">
    <DetailsRow
      title={templateTs1('globalTransferTransferTypeTitle')}
      subtitle={templateTs1('globalTransferLabel')}
      borderBottom
      testID="global-transfer-refund-type"
    />
    <DetailsRow
      title={templateTs1('transactionDetailsPostedDateHeader')}
      subtitle={toDateAndTimeFormat(transactionDate, 'lt_month_sn_day_lex_ln_year')}
      testID="global-transfer-refund-date"
    />
  </Card>
);
