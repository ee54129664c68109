import { addStrings } from '@/core/strings/stringTable';
import '@/domain/transfers/execution/strings';
import '@/domain/transfers/rules/strings';

addStrings({
  sendAmountLabel: 'You send',
  sendLimitLeftText: 'You have ${amount} left of today’s limit.',
  sendUnavailableText: 'You can’t send money right now. Please try again later.',
  sendLoadFailedTitle: 'We couldn’t get ready to send money',

  sendUnknownUserTitle: 'We couldn’t find ${address}',
  sendUnknownUserText: 'Nobody has this username. Ask for a new link, or search for them.',
  sendToSelfTitle: 'That’s you',
  sendToSelfText: 'You can’t send money to yourself. Choose someone else.',
  sendForeignNumberTitle: 'We can’t send money to ${address}',
  sendForeignNumberText: 'Money can only go to a US phone number with ten digits.',
  sendChooseRecipientButton: 'Choose someone else',

  vantuToVantuExternalConfirmActionSheetTitle: 'Ready to send?',
  vantuToVantuInternalOptionalNoteInputPlaceHolder: 'Add a note (optional)',
  transferOptionalNoteButton: 'Send ${transferAmount}',
  sendToUserDisclaimer:
    'The money goes to ${name} (${address}) right away and can’t be taken back.',
  sendToPhoneDisclaimer: '${name} gets a text message at ${address} to claim the money.',

  sendSendingText: 'Sending …',
  sendCheckingText: 'We got no clear answer. Your payment is being checked.',
  sendCancelingText: 'Canceling …',
  sendSentHeader: 'Money sent',
  sendSentText: 'You sent ${amount} to ${name}.',
  sendUnconfirmedHeader: 'Your payment isn’t confirmed yet',
  sendUnconfirmedText:
    'We have your payment of ${amount} to ${name}, so don’t send it again. Your activity will show when it’s done.',
  sendHeldHeader: 'Your payment is on hold',
  sendHeldText:
    'The ${amount} for ${name} is set aside, and isn’t sent until you confirm that it’s you. You’ll find it in your activity.',
  sendFailedText:
    'The payment of ${amount} to ${name} didn’t go through. You can try again, or contact us.',
  sendCanceledHeader: 'Payment canceled',
  sendCanceledText: 'Your money hasn’t moved.',
  sendNotCanceledHeader: 'We couldn’t cancel this payment',
  sendNotCanceledText:
    'It isn’t sent unless you confirm that it’s you. Look in your activity to see where it stands.',
  sendCancelUnknownText:
    'We couldn’t find out whether this payment was canceled or sent. Look in your activity before you send it again.',
  sendTooManyAttemptsText:
    'There were too many wrong tries, so we canceled the payment to keep your account safe. You can start it again, or contact us.',
  sendLimitRefusedText:
    'This payment is over your daily limit. Try a smaller amount, or try again tomorrow.',
  sendRecipientRefusedText: 'This person can’t get money from you right now.',
});
