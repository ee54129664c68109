import type { VantuContact } from '@/domain/vantuToVantu/endpoints';

type Recipient = {
  vantuUser?: Pick<VantuContact, 'preferred_name' | 'last_name'>;
  nonVantuContact?: { firstName: string; lastName?: string };
};

/** An app user goes by their preferred name. */
export function getRecipientName({ vantuUser, nonVantuContact }: Recipient) {
  const firstName = vantuUser?.preferred_name ?? nonVantuContact?.firstName ?? '';
  const lastName = (vantuUser ? vantuUser.last_name : nonVantuContact?.lastName) ?? '';
  return { firstName, lastName, fullName: `${firstName} ${lastName}`.trim() };
}

/** A user name as it is shown. */
export const generateContactUserName = (username: string): string => `@${username}`;
