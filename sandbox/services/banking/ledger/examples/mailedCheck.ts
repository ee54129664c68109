import { TRN_CODE } from '../../../../../src/domain/transactions/trnCodes.ts';
import { dayOf } from '../../../../framework/bankTime.ts';
import type { Example } from './examplesOf.ts';

export const mailedCheck: Example = (daysAgo) => {
  const dayBefore = (days: number) => dayOf(Date.parse(daysAgo(days)));
  return [
    {
      description: 'Ozark Lawn Care',
      category: 'Check',
      trn_code: TRN_CODE.BILL_PAY,
      source_type: 'CHECK',
      client_display: { title: 'Ozark Lawn Care', description: 'To Ozark Lawn Care' },
      cents: -12_000,
      date: daysAgo(8),
      mailed_check: {
        estimated_arrival_date: dayBefore(1),
        check_timeline: [
          { description: 'Check created', complete_date: dayBefore(8), status_group: 'GREEN_PATH' },
          { description: 'Check mailed', complete_date: dayBefore(7), status_group: 'GREEN_PATH' },
          { description: 'Check cashed', status_group: 'GREEN_PATH' },
        ],
        recipient: {
          name: 'Ozark Lawn Care',
          address1: '418 Emma Ave',
          city: 'Springdale',
          state: 'AR',
          postal_code: '72764-4410',
        },
        memo: 'Invoice 2291',
      },
    },
  ];
};
