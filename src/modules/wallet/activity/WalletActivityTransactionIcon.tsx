/*
 * Draws an icon in a round, colored well for a payment or its cash back. The category picks the
 * icon; the icon's name and the variant then pick both colors, so the lookup of the icon has to
 * come first.
 */
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import {
  getCategoryIconColors,
  getMerchantCategoryIconName,
} from '@/components/transactions/categoryIcons';

interface WalletActivityTransactionIconProps {
  category: 'Shopping' | 'TamloCashback';
  variant: 'pending' | 'posted';
  skeleton?: boolean;
  testID: string;
}

export function WalletActivityTransactionIcon(props: WalletActivityTransactionIconProps) {
  const { category, variant, skeleton, testID } = props;
  const icon = getMerchantCategoryIconName(category);
  const { wellColor, color } = getCategoryIconColors(icon.name, variant);
  return (
    <CircleWell color={wellColor} skeleton={skeleton} testID={`${testID}-icon-well`}>
      <VANTUIcon {...icon} size="l" color={color} />
    </CircleWell>
  );
}
