import type { DirectoryItem } from '@/domain/vantuToVantu/DirectoryItem';

/** Whether the app user is a stranger to the customer. */
export const isNewUserLinkageByUserName = (username: string, directory: DirectoryItem[]) =>
  !directory.some((item) => item.is_vantu_user && item.username === username);
