// First, as it also says what stands in for the phone.
import './harness';

import { accountVisits } from './accounts';
import { cardVisits } from './cards';
import { creditVisits } from './credit';
import { investorVisits } from './investing';
import { loanVisits } from './loans';
import { paymentVisits } from './payments';
import { peopleVisits } from './people';
import { profileVisits } from './profile';
import { rewardVisits } from './rewards';
import { transactionVisits } from './transactions';
import { wirelessVisits } from './wireless';

/** Every command that changes what shows stands with its subject, in one of these. */
const SUBJECTS = [
  accountVisits,
  cardVisits,
  creditVisits,
  investorVisits,
  loanVisits,
  paymentVisits,
  peopleVisits,
  profileVisits,
  rewardVisits,
  transactionVisits,
  wirelessVisits,
];

/** Those whose commands the app looks for where the reply is lost. */
export const LOOKED_FOR = SUBJECTS.flatMap(({ lookedFor }) => lookedFor);

export const VISITS = [...LOOKED_FOR, ...SUBJECTS.flatMap(({ others = [] }) => others)];
