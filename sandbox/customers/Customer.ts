import type { EnrollmentKey, Enrollments } from '@/core/enrollments/Enrollments';
import type { ProfileUser } from '@/core/profile/types';
import type { Clock } from '../framework/Clock.ts';
import type { Settling } from '../framework/Settling.ts';

export type Situation =
  | 'new'
  | 'checking only'
  | 'everything'
  | 'overdue loan'
  | 'blocked'
  | 'must set a passcode'
  | 'must give last four digits'
  | 'must open a magic link'
  | 'e-mail has an account'
  | 'only an old loan'
  | 'wallet only'
  | 'identity on file'
  | 'plus'
  | 'collects points'
  | 'earns rewards'
  | 'sends money abroad'
  | 'credit builder overdue'
  | 'credit builder at risk'
  | 'credit builder completed'
  | 'known to the lender'
  | 'trades crypto'
  | 'new to crypto'
  | 'invests'
  | 'new to investing'
  | 'invests without money'
  | 'new to the phone plan'
  | 'phone plan without money'
  | 'has a phone plan'
  | 'number transfer declined'
  | 'things have ended'
  | 'two of each'
  | 'out of money'
  | 'bare replies'
  | 'new with bare replies';

/** What the sign-in asks for after the code when there is no passcode to ask for. */
export type StepUp = 'last four digits' | 'magic link';

export type Customer = {
  /** Key of the identity; exists before there is an account. */
  id: string;
  /** Absent while the phone or e-mail belongs to no account. */
  userId?: string;
  /** What tokens say of it, which may come later. Token requests count as reads. */
  userIdInTokens: Settling<string | undefined>;
  /** Goes with the passcode and the last four digits of the tax id. A new e-mail takes its place. */
  signInName: string;
  situation: Situation;
  phone?: string;
  email?: string;
  /** By which other customers find and pay this one. */
  username?: string;
  /** Given by a partner for someone new, but it belongs to an account. */
  emailFromPartner?: string;
  /** The code that every code request sends to this customer. */
  code: string;
  passcode?: string;
  stepUp?: StepUp;
  isBlocked: boolean;
  /** Whatever a reply may lack, it lacks for this customer. */
  getsBareReplies?: boolean;
  /** Wrong passcodes or digits in a row. */
  wrongSecrets: number;
  /** Token requests and enrollment queries count as reads. */
  enrollments: Settling<Enrollments>;
  /** Whose accounts the customer has closed, once for each time. */
  closed: EnrollmentKey[];
  profile: ProfileUser;
  /** ISO date. */
  firstEnrollmentDate?: string;
  /** ISO dates of the products that were opened since the state began. */
  openedOn: Partial<Record<EnrollmentKey, string>>;
  /** The same of the products whose account is closed now. */
  closedOn: Partial<Record<EnrollmentKey, string>>;
  clock: Clock;
};
