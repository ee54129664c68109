import type { Target } from '@/core/navigation/Target';
import { useOpener } from '@/core/navigation/useOpenRoute';
import type { CampaignPage } from '@/domain/points/endpoints';

/** Opens what a campaign's button leads to. It may name a route that this version of the app lacks. */
export function useOpenLinkedPage({ cta_linked_page: name }: CampaignPage) {
  const openerOf = useOpener();
  return name ? openerOf([name] as unknown as Target) : undefined;
}
