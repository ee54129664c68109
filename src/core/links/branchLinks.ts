import { config } from '@/core/settings/config';
import { parseLinkOnHosts } from './linkHosts';

const BRANCH_HOSTS = [
  config.BRANCH_APPLINKS_ALTERNATE_VANTU,
  config.BRANCH_APPLINKS_ALTERNATE,
  config.BRANCH_APPLINKS_CORE_VANTU,
  config.BRANCH_APPLINKS_VANTU,
  config.BRANCH_APPLINKS_TAMLO,
  config.BRANCH_APPLINKS,
];

/** Whether the link stands for another one, which only the attribution service knows. */
export const isBranchLink = (link: string) => parseLinkOnHosts(link, BRANCH_HOSTS) !== undefined;

/** What to log of a failure of the attribution service, which may come as anything. */
export function parseBranchErrorMessage(error: unknown): string | undefined {
  if (error instanceof Error) return error.message;
  return typeof error === 'string' ? error : JSON.stringify(error);
}
