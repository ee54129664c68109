import { ScreenLoading } from '@/core/navigation/ScreenLoading';
import { useVantuToVantuLink } from './useVantuToVantuLink';

/** Where every link for paying people arrives. */
export function VantuToVantuLinkScreen() {
  const { hasFailed, retry } = useVantuToVantuLink();
  return <ScreenLoading hasFailed={hasFailed} onRetry={retry} />;
}
