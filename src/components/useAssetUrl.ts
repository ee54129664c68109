import { selectGetAssets } from '@/core/api/families/contentfulApi';
import { config } from '@/core/settings/config';
import { useAppSelector } from '@/core/store/hooks';

/** Where a picture or animation of the content service lies; nothing until its list is there. */
export function useAssetUrl(id: string): string | undefined {
  const url = useAppSelector(
    (state) =>
      selectGetAssets(state).data?.items.find(({ sys }) => sys.id === id)?.fields.file?.url,
  );
  // The address comes without a scheme, and takes that of the service.
  return url ? new URL(url, config.CONTENTFUL_BASE_URL).href : undefined;
}
