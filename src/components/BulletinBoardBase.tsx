import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { isWebAddress } from 'vantu-ui/browser/isWebAddress';
import { ICONS, type IconName } from 'vantu-ui/icons/icons';
import { Bulletin as PlainBulletin } from 'vantu-ui/molecules/cards/Bulletin';
import { COLORS, type ColorKey } from 'vantu-ui/theme/colors';
import { PRODUCT_NAMES, type ProductName } from 'vantu-ui/theme/productNames';
import type { SpacingKey } from 'vantu-ui/theme/spacing';
import { useLoadEvent } from '@/core/analytics/AnalyticsProvider';
import type { LoadEvent } from '@/core/analytics/ScreenLoadMiddleware';
import { useOpenLink } from '@/core/links/useOpenLink';
import type { SocialProofTile } from '@/core/store/slices/AppState';
import type { Bulletin } from '@/core/store/slices/bulletins';
import { logContentCardClicked, logContentCardImpression } from '@/domain/engagement/contentCards';
import { MarketingBulletin } from './MarketingBulletin';

type Notice = Bulletin | SocialProofTile;

interface BulletinBoardBaseProps {
  /** The most urgent first; only that one shows. */
  bulletins: readonly Notice[];
  /** Gives its look to notices that name no product. */
  product?: ProductName;
  loadEvent: LoadEvent;
  bulletinAnalytics: AnalyticsPair;
  onClose: (id: string) => void;
  marginBottom?: SpacingKey;
  testID: string;
}

/** What the boards have in common: one notice at a time, which can be followed and put away. */
export function BulletinBoardBase(props: BulletinBoardBaseProps) {
  const { bulletins, product, bulletinAnalytics, onClose, marginBottom, testID, loadEvent } = props;
  const notice = bulletins[0];
  useLoadEvent(...loadEvent);
  useReportImpression(notice?.id);
  const openLink = useOpenLink({ webviewTrackNamePrefix: 'Bulletin' });
  if (!notice) return null;

  const { id, header, subheader, buttonText, link, isDismissible, image } = notice;
  const open = () => {
    logContentCardClicked(id);
    if (link) openLink(link);
  };
  // Campaigns are written outside the app: nothing but pages and the app's own links may open.
  const leadsSomewhere = isWebAddress(link);
  const look = {
    ...lookOf(notice, product),
    header: header || subheader,
    subheader: header ? subheader : undefined,
    buttonText: leadsSomewhere ? buttonText : undefined,
    onPress: leadsSomewhere ? open : undefined,
    onClose: isDismissible ? () => onClose(id) : undefined,
    analytics: bulletinAnalytics,
    marginBottom,
    testID,
  };
  const picture = isWebAddress(image) ? { uri: image } : undefined;
  if (notice.isMarketingBulletin) return <MarketingBulletin {...look} imageSource={picture} />;
  return <PlainBulletin {...look} image={picture} icon={isIcon(image) ? image : undefined} />;
}

/** Once for each visit to the screen. Notices of the app's own are no cards, and not counted. */
function useReportImpression(id?: string) {
  useFocusEffect(
    useCallback(() => {
      if (id) logContentCardImpression(id);
    }, [id]),
  );
}

const isIcon = (name?: string): name is IconName => name !== undefined && name in ICONS;
const colorOf = (key: string) => (key in COLORS.colors ? (key as ColorKey) : undefined);

/** How a notice wants to look, as far as the app knows the names that it uses. */
const lookOf = (notice: Notice, product?: ProductName) => ({
  product: PRODUCT_NAMES.find((name) => name === notice.product) ?? product,
  ...('backgroundColor' in notice && {
    backgroundColor: colorOf(notice.backgroundColor),
    headerColor: colorOf(notice.headerColor),
    subheaderColor: colorOf(notice.subheaderColor),
  }),
});
