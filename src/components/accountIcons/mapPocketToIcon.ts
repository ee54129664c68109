/*
 * Maps a pocket's type to the name of its icon or to the EMOJI marker, which callers must tell
 * apart before they draw by name.
 */
import type { IconName } from 'vantu-ui/icons/icons';
import { type BankingPocket, PocketType } from '@/domain/banking/endpoints';

/** Says that the pocket has an emoji instead of an icon. */
export const EMOJI = 'emoji';

export function mapPocketParamsToIcon(type?: string, isDefault?: boolean): IconName | typeof EMOJI {
  switch (type) {
    // Only here does isDefault matter; undefined counts as not the default.
    case PocketType.Saving:
      return isDefault ? 'GenericSavings' : EMOJI;
    case PocketType.PayAutosave:
    case PocketType.Autosave:
      return 'GenericPayAutosave';
    case PocketType.OrrinSave:
      return 'GenericCrewline';
    default:
      return 'GenericChecking';
  }
}

export const mapPocketToIcon = (pocket?: Pick<BankingPocket, 'type' | 'is_default'>) =>
  mapPocketParamsToIcon(pocket?.type, pocket?.is_default);
