import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { DetailsCell } from 'vantu-ui/molecules/cells/DetailsCell';
import { templateTs1 } from '@/core/strings/templateTs1';
import type {
  TransferAccount,
  TransferDestination,
} from '@/domain/transfers/accounts/TransferAccount';
import {
  getAccountDescription,
  getAccountDisplayName,
} from '@/domain/transfers/texts/accountTexts';
import './strings';

interface Props {
  /** Absent until it is known. */
  fromAccount?: TransferAccount;
  destinationAccount: TransferAccount | TransferDestination;
  testID: string;
}

/** Which account pays for the check, and what becomes of the money. */
export const MailACheckAccountCells = ({ fromAccount, destinationAccount, testID }: Props) => (
  <Card width="100%" testID={testID}>
    <DetailsCell
      bold
      chevron={false}
      LeftmostColumn={
        <CircleWell color="accentA">
          <VANTUIcon name="GenericChecking" color="backgroundPrimary" />
        </CircleWell>
      }
      leftColumnPrimaryLabel={templateTs1('transferFromText')}
      leftColumnSecondaryLabel={getAccountDisplayName(fromAccount)}
      rightColumnPrimaryLabel={
        fromAccount &&
        getAccountDescription({ baseAccount: fromAccount, useDescriptionSuffix: false })
      }
      skeleton={!fromAccount}
      borderBottom
      testID={`${testID}-from`}
    />
    <DetailsCell
      bold
      chevron={false}
      LeftmostColumn={
        <CircleWell color="backgroundTertiary">
          <VANTUIcon name="CashControlMailCheck" />
        </CircleWell>
      }
      leftColumnPrimaryLabel={templateTs1('transferToText')}
      leftColumnSecondaryLabel={getAccountDisplayName(destinationAccount)}
      testID={`${testID}-to`}
    />
  </Card>
);
