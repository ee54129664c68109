import type { IconName } from 'vantu-ui/icons/icons';
import type { ButtonColor } from 'vantu-ui/theme/buttons/buttonColors';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { getProductColor } from 'vantu-ui/theme/getProductColor';
import type { ProductName } from 'vantu-ui/theme/productNames';
import {
  getCategoryIconColors,
  getMerchantCategoryIconName,
} from '@/components/transactions/categoryIcons';
import type { PointsEntryType } from '@/domain/points/endpoints';

type IconLook = { iconName: IconName; iconColor: ColorKey; backgroundColor: ColorKey };

/** The icon of an entry in the ledger. What was earned has the colours of the product, or of the shop. */
export function getPointsCellTransactionIcon(
  type: PointsEntryType,
  merchantCategory?: string,
  product?: ProductName,
): IconLook {
  if (type === 'REDEEM') {
    return {
      iconName: 'MoneyMovementMoneyOut',
      iconColor: 'accentBDark',
      backgroundColor: 'accentA',
    };
  }
  if (type === 'FORFEIT') {
    return {
      iconName: 'MoneyMovementCashBack',
      iconColor: 'contentTertiary',
      backgroundColor: 'backgroundTertiary',
    };
  }
  return { iconName: 'GenericRewardsBadge', ...badgeColors(type, merchantCategory, product) };
}

function badgeColors(
  type: PointsEntryType,
  merchantCategory?: string,
  product?: ProductName,
): Omit<IconLook, 'iconName'> {
  if (type === 'CLAWBACK') return { iconColor: 'slateDark', backgroundColor: 'slate' };
  if (product) {
    return {
      iconColor: getProductColor({ product, variant: 'Dark' }).themeColorKey,
      backgroundColor: getProductColor({ product, variant: 'Primary' }).themeColorKey,
    };
  }
  if (!merchantCategory) return { iconColor: 'accentBDark', backgroundColor: 'accentG' };
  const { name } = getMerchantCategoryIconName(merchantCategory);
  const { color, wellColor } = getCategoryIconColors(name, 'posted');
  return { iconColor: color, backgroundColor: wellColor };
}

const CAMPAIGN_COLORS: Record<string, ButtonColor> = {
  vantu_banking: 'productCash',
  vantu_credit_builder: 'productCreditBuilder',
  vantu_credit_card: 'productCreditCard',
  vantu_credit_line: 'productCreditCard',
  vantu_credit_insights: 'productCreditScore',
  vantu_crypto: 'productBrand',
  vantu_invest: 'productBrand',
  vantu_legacy_acorn_loan: 'productLoans',
  vantu_legacy_zodorod_loan: 'productLoans',
  vantu_partner_pos_loan: 'productLoans',
  vantu_pos_loan: 'productLoans',
  vantu_wallet: 'productWallet',
  vantu_wireless: 'productWireless',
};

/** The buttons of a campaign, by the product that it is about. */
export const getCampaignProductButtonColor = (product: string): ButtonColor =>
  CAMPAIGN_COLORS[product] ?? 'productPoints';
