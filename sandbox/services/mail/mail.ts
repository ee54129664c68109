/*
 * Builds links on the link host and keeps each with its recipient, per state, for mailOf to give
 * back.
 */
import { hosts } from '../../../src/core/settings/settings.ts';
import { perState } from '../../framework/perState.ts';
import type { SandboxState } from '../../framework/SandboxState.ts';

type Letter = { to: string; link: string };

/** What customers got by e-mail and can't guess: the links. */
export const mailOf = perState((): Letter[] => []);

export function sendLink(
  state: SandboxState,
  { to, path, query }: { to: string; path: string; query: Record<string, string> },
) {
  // URLSearchParams escapes the values, so an & within one doesn't split it.
  const link = `https://${hosts.LINK_HOST}/${path}?${new URLSearchParams(query)}`;
  mailOf(state).push({ to, link });
  return link;
}
