import { haldenWirelessApi } from '@/domain/wireless/wirelessApi';
import { command, heard, store, type Visits } from './harness';

const MILO = { phone: '+12125550170', userId: 'user-2125550170' };

const phonePlan = haldenWirelessApi.endpoints;
const line = { wirelessId: 'tamlo_wireless-2125550170' };
const ownNumber = { ...line, phoneNumber: '+12125550170', donorProvider: 'Farline' };

/** Until the plan is bought, only the replies tell of its number. */
const beginPhonePlan = () =>
  heard(async () => {
    await store.dispatch(phonePlan.createAccount.initiate(undefined, { track: false }));
    await store.dispatch(phonePlan.createPorting.initiate(ownNumber, { track: false }));
    return line;
  });

export const wirelessVisits: Visits = {
  lookedFor: [
    [
      'a phone plan',
      MILO,
      [
        command(phonePlan.createSubscription, beginPhonePlan),
        command(phonePlan.updatePorting, { ...ownNumber, donorProvider: 'Northbell' }),
        command(phonePlan.cancelPorting, line),
        command(phonePlan.updateSubscription, { ...line, financialDeviceId: 'wallet-card-debit' }),
        command(phonePlan.cancelSubscription, line),
        command(phonePlan.resumeSubscription, line),
      ],
    ],
  ],
  others: [
    [
      'the number of a phone plan',
      MILO,
      [command(phonePlan.createAccount, undefined), command(phonePlan.createPorting, ownNumber)],
    ],
  ],
};
