import { templateTs1 } from '@/core/strings/templateTs1';
import { AmountStep } from './AmountStep';
import { MailACheckAccountCells } from './MailACheckAccountCells';
import { getFeeText } from './review/getFeeText';
import './strings';

/** The first version of the amount's page, which tells at once what mailing costs. */
export const MailACheckAmountScreen = () => (
  <AmountStep
    hintOf={({ fee }) => fee && templateTs1('mailACheckFeeHint', { fee: getFeeText(fee) })}
    renderAccounts={({ pocket }) => (
      <MailACheckAccountCells
        fromAccount={pocket}
        destinationAccount={{ name: templateTs1('mailACheckDestinationName'), address: {} }}
        testID="mail-a-check-accounts"
      />
    )}
  />
);
