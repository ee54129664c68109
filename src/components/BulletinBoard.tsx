import { ICONS, type IconName } from 'vantu-ui/icons/icons';
import { Bulletin as BulletinCard } from 'vantu-ui/molecules/cards/Bulletin';
import { COLORS, type ColorKey } from 'vantu-ui/theme/colors';
import { PRODUCT_NAMES, type ProductName } from 'vantu-ui/theme/productNames';
import { useLoadEvent } from '@/core/analytics/AnalyticsProvider';
import { useOpenLink } from '@/core/links/useOpenLink';
import { useAppSelector } from '@/core/store/hooks';
import {
  type Bulletin,
  selectAllBulletinsByBoardName,
  selectAllBulletinsByBoardNameAndPocketId,
} from '@/core/store/slices/bulletins';

interface BulletinBoardProps {
  name: string;
  /** Shows only what concerns this pocket. */
  pocketId?: string;
  product?: ProductName;
  /** The screen's own, which come before all others. */
  extraPriorityBulletins?: Bulletin[];
  testID: string;
}

/** The place on a screen where the most urgent notice for it stands, if there is one. */
export function BulletinBoard(props: BulletinBoardProps) {
  const { name, pocketId, product, extraPriorityBulletins = [], testID } = props;
  const stored = useAppSelector(
    pocketId
      ? selectAllBulletinsByBoardNameAndPocketId(name, pocketId)
      : selectAllBulletinsByBoardName(name),
  );
  const openLink = useOpenLink({ webviewTrackNamePrefix: 'Bulletin' });
  const bulletin = [...extraPriorityBulletins, ...stored][0];
  const header = bulletin?.header;
  useLoadEvent('BulletinBoard', { status: 'loaded', properties: { DefaultBulletin: header } });
  if (!bulletin) return null;

  const { subheader, buttonText, link } = bulletin;
  return (
    <BulletinCard
      {...bulletinLook(bulletin, product)}
      header={bulletin.header}
      subheader={subheader}
      buttonText={link ? buttonText : undefined}
      onPress={link ? () => openLink(link) : undefined}
      analytics={[
        bulletin.isMarketingBulletin ? 'MarketingBulletin' : 'Bulletin',
        { bulletin: header },
      ]}
      testID={testID}
    />
  );
}

const isIcon = (name?: string): name is IconName => name !== undefined && name in ICONS;
const colorOf = (key: string) => (key in COLORS.colors ? (key as ColorKey) : undefined);

/** How a bulletin wants to look, as far as the app knows the names that it uses. */
const bulletinLook = (bulletin: Bulletin, product?: ProductName) => ({
  icon: isIcon(bulletin.image) ? bulletin.image : undefined,
  image: bulletin.image?.startsWith('https://') === true ? { uri: bulletin.image } : undefined,
  product: PRODUCT_NAMES.find((name) => name === bulletin.product) ?? product,
  backgroundColor: colorOf(bulletin.backgroundColor),
  headerColor: colorOf(bulletin.headerColor),
  subheaderColor: colorOf(bulletin.subheaderColor),
});
