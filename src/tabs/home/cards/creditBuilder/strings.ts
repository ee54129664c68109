import { addStrings } from '@/core/strings/stringTable';
import '@/core/products/productStrings';
import '@/domain/creditBuilder/strings';
import '@/components/moneyButtons/strings';

addStrings({
  due: 'due',
  creditBuilderCardSaved: 'Saved so far',
  creditBuilderCardSent: 'Saved and sent to you',
  creditBuilderCardClosed: 'This account is closed',
  creditBuilderCardAutopayOn: 'Autopay is on',
  creditBuilderCardCompletedHeader: 'You’ve made all your payments',
  creditBuilderHomeAutopaySubheader: '${paymentAmount} on ${dueDate}',
  creditBuilderUndercardAutopayErrorTitle: 'Autopay didn’t go through',
  creditBuilderUndercardAutopayErrorSubtitle: 'Add money, then pay it yourself',
  creditBuilderAutopayAtRiskHomescreenDescription:
    'Your balance is too low for the ${amount} payment ${dueInDays}',
});
