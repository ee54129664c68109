import type { EnrollmentsReply } from '@/core/enrollments/types';
import type { ProfileUser } from '@/core/profile/types';
import type { WhoAmI } from '../whoAmI/WhoAmI';

/** The function of a lazy query hook. */
export type Trigger<Argument, Reply> = (argument: Argument) => { unwrap: () => Promise<Reply> };

export type WhoAmITrigger = Trigger<{ user_id: string }, WhoAmI>;
export type ProfileTrigger = Trigger<undefined, ProfileUser>;
export type EnrollmentsTrigger = Trigger<{ userId: string }, EnrollmentsReply>;
