import type { EnrollmentKey } from '@/core/enrollments/Enrollments';
import type { ProfileUser } from '@/core/profile/types';
import type { Situation, StepUp } from './Customer.ts';

export type CustomerSeed = {
  situation: Situation;
  /** Whose past this customer has, where it's not one of their own. */
  livesAs?: Situation;
  /** For whoever tries the app as this customer. */
  hint?: string;
  /** Ten digits. */
  phone: string;
  passcode?: string;
  lastFourSsn?: string;
  stepUp?: StepUp;
  isBlocked?: boolean;
  getsBareReplies?: boolean;
  hasNoAccount?: boolean;
  emailFromPartner?: string;
  enrollments: EnrollmentKey[];
  /** Those of them that were closed last November. */
  ended?: EnrollmentKey[];
  profile: Pick<ProfileUser, 'first_name' | 'last_name'> & Partial<ProfileUser>;
};

export const DEMO_CODE = '123456';
export const DEMO_PASSCODE = '4826';

const EVERY_PRODUCT: EnrollmentKey[] = [
  'vantu_banking',
  'vantu_wallet',
  'vantu_credit_card',
  'vantu_credit_builder',
  'vantu_credit_insights',
  'vantu_partner_pos_loan',
  'vantu_pos_loan',
  'vantu_cash_advance',
  'vantu_crypto',
  'vantu_invest',
  'tamlo_wireless',
  'crewline',
];

export const customerSeeds: CustomerSeed[] = [
  {
    situation: 'new',
    hint: 'can sign up; the tax id decides how that ends',
    phone: '2125550100',
    hasNoAccount: true,
    enrollments: [],
    profile: { first_name: 'Nadia', last_name: 'Newman' },
  },
  {
    situation: 'checking only',
    phone: '2125550101',
    passcode: DEMO_PASSCODE,
    enrollments: ['vantu_banking'],
    profile: { first_name: 'Carlos', last_name: 'Reyes' },
  },
  {
    situation: 'everything',
    phone: '2125550102',
    passcode: DEMO_PASSCODE,
    enrollments: EVERY_PRODUCT,
    profile: { first_name: 'Evelyn', last_name: 'Brooks', preferred_name: 'Evie' },
  },
  {
    situation: 'overdue loan',
    phone: '2125550103',
    passcode: DEMO_PASSCODE,
    enrollments: ['vantu_banking', 'vantu_wallet', 'vantu_partner_pos_loan', 'vantu_pos_loan'],
    profile: { first_name: 'Omar', last_name: 'Haddad' },
  },
  {
    situation: 'blocked',
    phone: '2125550104',
    passcode: DEMO_PASSCODE,
    isBlocked: true,
    enrollments: ['vantu_banking'],
    profile: { first_name: 'Bianca', last_name: 'Stone' },
  },
  {
    situation: 'must set a passcode',
    phone: '2125550105',
    enrollments: ['vantu_banking'],
    profile: { first_name: 'Samuel', last_name: 'Okafor' },
  },
  {
    situation: 'must give last four digits',
    hint: 'can turn on cash advance',
    phone: '2125550106',
    lastFourSsn: '6789',
    stepUp: 'last four digits',
    enrollments: ['vantu_banking'],
    profile: { first_name: 'Lena', last_name: 'Fischer' },
  },
  {
    situation: 'must open a magic link',
    hint: '“Open email app” shows it',
    phone: '2125550107',
    passcode: DEMO_PASSCODE,
    stepUp: 'magic link',
    enrollments: ['vantu_banking'],
    profile: { first_name: 'Milo', last_name: 'Lindgren' },
  },
  {
    situation: 'e-mail has an account',
    hint: 'creates an account, and finds that he has one',
    phone: '2125550108',
    hasNoAccount: true,
    emailFromPartner: 'carlos.reyes@example.com',
    enrollments: [],
    profile: { first_name: 'Carlos', last_name: 'Reyes' },
  },
  {
    situation: 'only an old loan',
    phone: '2125550109',
    passcode: DEMO_PASSCODE,
    enrollments: ['vantu_legacy_loan'],
    profile: { first_name: 'Ines', last_name: 'Duarte' },
  },
  {
    situation: 'wallet only',
    hint: 'can open a checking account',
    phone: '2125550110',
    passcode: DEMO_PASSCODE,
    enrollments: ['vantu_wallet'],
    profile: { first_name: 'Wendy', last_name: 'Lim' },
  },
  {
    situation: 'identity on file',
    hint: 'can open a checking account with an address alone',
    phone: '2125550111',
    passcode: DEMO_PASSCODE,
    enrollments: ['vantu_wallet', 'vantu_credit_insights'],
    profile: { first_name: 'Dario', last_name: 'Voss', pii_update_status: 'RESTRICTED' },
  },
  {
    situation: 'plus',
    hint: 'can open a credit builder account',
    phone: '2125550133',
    passcode: DEMO_PASSCODE,
    enrollments: ['vantu_banking'],
    profile: { first_name: 'Marisol', last_name: 'Vega' },
  },
  {
    situation: 'collects points',
    hint: 'has 2,500 of them to redeem',
    phone: '2125550134',
    passcode: DEMO_PASSCODE,
    enrollments: ['vantu_banking'],
    profile: { first_name: 'Amara', last_name: 'Cole' },
  },
  {
    situation: 'sends money abroad',
    hint: 'is known to the provider',
    phone: '2125550135',
    passcode: DEMO_PASSCODE,
    enrollments: ['vantu_banking'],
    profile: { first_name: 'Rosa', last_name: 'Marín' },
  },
  {
    situation: 'earns rewards',
    hint: 'sees on Discover what the account has brought in',
    phone: '2125550139',
    passcode: DEMO_PASSCODE,
    enrollments: ['vantu_banking'],
    profile: { first_name: 'Ines', last_name: 'Marlow' },
  },
  {
    situation: 'credit builder overdue',
    hint: 'pays by hand',
    phone: '2125550130',
    passcode: DEMO_PASSCODE,
    enrollments: ['vantu_banking', 'vantu_credit_builder'],
    profile: { first_name: 'Priya', last_name: 'Nair' },
  },
  {
    situation: 'credit builder at risk',
    hint: 'has too little money for the next automatic payment',
    phone: '2125550131',
    passcode: DEMO_PASSCODE,
    enrollments: ['vantu_banking', 'vantu_credit_builder'],
    profile: { first_name: 'Jonas', last_name: 'Weller' },
  },
  {
    situation: 'credit builder completed',
    hint: 'waits for the money saved there',
    phone: '2125550132',
    passcode: DEMO_PASSCODE,
    enrollments: ['vantu_banking', 'vantu_credit_builder'],
    profile: { first_name: 'Tessa', last_name: 'Boyle' },
  },
  {
    situation: 'known to the lender',
    hint: 'applies for a loan of Grovane’s without a question',
    phone: '2125550140',
    enrollments: [],
    profile: { first_name: 'Lorenzo', last_name: 'Pike' },
  },
  {
    situation: 'trades crypto',
    phone: '2125550150',
    passcode: DEMO_PASSCODE,
    enrollments: ['vantu_banking', 'vantu_crypto'],
    profile: { first_name: 'Hugo', last_name: 'Marsh' },
  },
  {
    situation: 'new to crypto',
    hint: 'can open a crypto account, once the e-mail address is verified',
    phone: '2125550151',
    passcode: DEMO_PASSCODE,
    enrollments: ['vantu_banking'],
    profile: { first_name: 'Greta', last_name: 'Holm' },
  },
  {
    situation: 'invests',
    phone: '2125550160',
    passcode: DEMO_PASSCODE,
    enrollments: ['vantu_banking', 'vantu_invest'],
    profile: { first_name: 'Nora', last_name: 'Quill' },
  },
  {
    situation: 'new to investing',
    hint: 'can open a brokerage account',
    phone: '2125550161',
    passcode: DEMO_PASSCODE,
    enrollments: ['vantu_banking'],
    profile: { first_name: 'Theo', last_name: 'Barnes' },
  },
  {
    situation: 'invests without money',
    hint: 'can pay for shares only with a card of another bank',
    phone: '2125550162',
    passcode: DEMO_PASSCODE,
    enrollments: ['vantu_banking', 'vantu_invest'],
    profile: { first_name: 'Imani', last_name: 'Doyle' },
  },
  {
    situation: 'new to the phone plan',
    hint: 'can buy it from Discover',
    phone: '2125550170',
    passcode: DEMO_PASSCODE,
    enrollments: ['vantu_banking'],
    profile: { first_name: 'Milo', last_name: 'Ashby' },
  },
  {
    situation: 'phone plan without money',
    hint: 'can buy it once there is money for it',
    phone: '2125550171',
    passcode: DEMO_PASSCODE,
    enrollments: ['vantu_banking'],
    profile: { first_name: 'Wanda', last_name: 'Pruitt' },
  },
  {
    situation: 'has a phone plan',
    phone: '2125550172',
    passcode: DEMO_PASSCODE,
    enrollments: ['vantu_banking', 'vantu_wallet', 'tamlo_wireless'],
    profile: { first_name: 'Felix', last_name: 'Orta' },
  },
  {
    situation: 'number transfer declined',
    hint: 'tries again, or takes a new number',
    phone: '2125550173',
    passcode: DEMO_PASSCODE,
    enrollments: ['vantu_banking', 'tamlo_wireless'],
    profile: { first_name: 'June', last_name: 'Sadler' },
  },
  {
    situation: 'things have ended',
    hint: 'still has a credit card',
    phone: '2125550174',
    passcode: DEMO_PASSCODE,
    enrollments: ['vantu_banking', 'vantu_credit_card', 'vantu_partner_pos_loan', 'tamlo_wireless'],
    ended: ['vantu_banking', 'vantu_partner_pos_loan'],
    profile: { first_name: 'Walter', last_name: 'Ames' },
  },
  {
    situation: 'two of each',
    hint: 'has two cards of one bank, two loans, two people abroad with one name …',
    phone: '2125550175',
    passcode: DEMO_PASSCODE,
    enrollments: ['vantu_banking', 'vantu_wallet', 'vantu_partner_pos_loan', 'vantu_pos_loan'],
    profile: { first_name: 'Gemma', last_name: 'Luna' },
  },
  {
    situation: 'out of money',
    hint: 'is overdrawn by a check that came back, and behind with everything; adding money helps',
    phone: '2125550176',
    passcode: DEMO_PASSCODE,
    enrollments: [
      'vantu_banking',
      'vantu_wallet',
      'vantu_credit_card',
      'vantu_partner_pos_loan',
      'vantu_pos_loan',
      'tamlo_wireless',
    ],
    profile: { first_name: 'Dolores', last_name: 'Finch' },
  },
  {
    situation: 'bare replies',
    livesAs: 'everything',
    hint: 'has everything, but the back end leaves out what it may',
    phone: '2125550180',
    passcode: DEMO_PASSCODE,
    getsBareReplies: true,
    enrollments: EVERY_PRODUCT,
    profile: { first_name: 'Bea', last_name: 'Sparrow' },
  },
  {
    situation: 'new with bare replies',
    livesAs: 'new',
    hint: 'can sign up, but the back end leaves out what it may',
    phone: '2125550181',
    getsBareReplies: true,
    hasNoAccount: true,
    enrollments: [],
    profile: { first_name: 'Nell', last_name: 'Sparrow' },
  },
];

export const emailOf = ({ profile }: Pick<CustomerSeed, 'profile'>) =>
  profile.email ?? `${profile.first_name}.${profile.last_name}@example.com`.toLowerCase();
