/*
 * Registers the texts of the canceled-loan bulletin when imported; one of the two bodies mentions
 * the down payment.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({
  payLaterCanceledTitle: 'Your loan ended unused',
  payLaterCanceledText: 'You bought nothing with it, so you owe nothing.',
  payLaterCanceledPaid:
    'You bought nothing with it, so you owe nothing. The ${amount} you paid goes back to where it came from.',
  payLaterCanceledButton: 'See details',
});
