import { addStrings } from '@/core/strings/stringTable';
import '@/core/strings/commonStrings';

addStrings({
  creditCardActivateTitle: 'Enter your card’s security code',
  creditCardActivateSubtitle: 'It’s the three digits on the back.',
  cardCVC: 'Security code',
  creditCardActivateByCodeTitle: 'Enter your activation code',
  creditCardActivateByCodeSubtitle: 'It’s in the letter that your card came with.',
  creditCardActivateByCodeErrorSubheader:
    'Check the code in the letter that your card came with, then try again.',
  creditCardActivateCardViaCvcError: 'Your card isn’t active yet',
  creditCardActivateCardViaCvcErrorSubheader:
    'Check the three digits on the back of your card, then try again.',
  creditCardActivateViaCvcSuccessTitle: 'Your card is ready to use',
  creditCardActivateViaCvcSuccessSubtitle: 'Your credit limit is ${creditLimit}.',
  creditCardActivateViaCvcSuccessSubtitleTempLine:
    'You can spend ${tempLine} until your account is fully set up. Then your full credit limit of ${creditLimit} is yours to use.',
});
