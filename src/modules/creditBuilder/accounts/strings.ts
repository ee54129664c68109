import { addStrings } from '@/core/strings/stringTable';
import '@/components/paymentAccounts/strings';

addStrings({
  accountSelectionOwn: 'Your Tamlo accounts',
  accountSelectionOutside: 'Other banks and cards',
  accountSelectionLink: 'Link a bank account',
  accountSelectionTransferNotice:
    'Money to other banks takes ${minDays} to ${maxDays} business days.',
  creditBuilderAccountSelectionTitle: 'Pay from',
  creditBuilderAccountSelectionText: 'Choose what pays your credit builder this time.',
  creditBuilderContributionsHeader: 'Where should your savings go?',
  creditBuilderContributionsSubheader:
    'What you saved goes here once your credit builder has ended.',
  creditBuilderContributionsUpdatedToast: 'Your savings will go to ${name}',
});
