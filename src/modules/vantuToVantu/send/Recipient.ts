import type { VantuContact } from '@/domain/vantuToVantu/DirectoryItem';

export type AppUserRecipient = Pick<
  VantuContact,
  'username' | 'first_name' | 'last_name' | 'preferred_name'
>;

export type PhoneRecipient = {
  displayName?: string;
  firstName: string;
  lastName?: string;
  /** As stored on the phone. */
  phoneNumber: string;
};

/** Whom the money goes to: someone who uses the app has a user name. */
export type Recipient = AppUserRecipient | PhoneRecipient;
