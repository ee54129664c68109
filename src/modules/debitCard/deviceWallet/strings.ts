import { addStrings } from '@/core/strings/stringTable';

addStrings({ cardDetailsAddToWalletSuccessToast: 'Your card is in your phone’s wallet' });
