import { ICONS, type IconName } from 'vantu-ui/icons/icons';
import { COLORS, type ColorKey } from 'vantu-ui/theme/colors';
import { PRODUCT_NAMES, type ProductName } from 'vantu-ui/theme/productNames';
import type { Bulletin } from '@/core/app/Bulletin';

const isIcon = (name?: string): name is IconName => name !== undefined && name in ICONS;
const colorOf = (key: string) => (key in COLORS.colors ? (key as ColorKey) : undefined);

/** How a bulletin wants to look, as far as the app knows the names that it uses. */
export const bulletinLook = (bulletin: Bulletin, product?: ProductName) => ({
  icon: isIcon(bulletin.image) ? bulletin.image : undefined,
  image: bulletin.image?.startsWith('https://') === true ? { uri: bulletin.image } : undefined,
  product: PRODUCT_NAMES.find((name) => name === bulletin.product) ?? product,
  backgroundColor: colorOf(bulletin.backgroundColor),
  headerColor: colorOf(bulletin.headerColor),
  subheaderColor: colorOf(bulletin.subheaderColor),
});
