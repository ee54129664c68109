/*
 * Pictures one side of a transfer. A pocket account goes to PocketAvatar; otherwise chooseIcon
 * weighs the account against the icon asked for, and a plus sign fills in when neither settles it.
 */
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import type { IconName } from 'vantu-ui/icons/icons';
import type { ColorKey } from 'vantu-ui/theme/colors';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { isPocketAccount, isTransferDestination } from '@/domain/transfers/accounts/accountKinds';
import type {
  TransferAccount,
  TransferDestination,
} from '@/domain/transfers/accounts/TransferAccount';
import { PocketAvatar } from './PocketAvatar';

interface TransferIconProps {
  testID?: string;
  transferAccount?: TransferAccount | TransferDestination;
  /** Stands for an account that isn't there yet. */
  iconName?: IconName;
  color?: ColorKey;
  product?: ProductName;
}

/** The picture of any account that money comes from or goes to. */
export function TransferIcon(props: TransferIconProps) {
  const { testID = 'transfer-icon', transferAccount, iconName, color, product = 'Brand' } = props;
  // 'GenericChecking' overrides even a pocket; for a pocket, other values of iconName are ignored.
  if (isPocketAccount(transferAccount) && iconName !== 'GenericChecking') {
    return <PocketAvatar pocket={transferAccount.account} testID={testID} product={product} />;
  }
  const name = chooseIcon(transferAccount, iconName);
  // The plus sign has a test id of its own, 'transfer-icon-icon' by default.
  return (
    <VANTUIcon
      name={name ?? 'GenericPlusSign'}
      size="sxl"
      testID={name ? testID : `${testID}-icon`}
      product={product}
      color={color}
    />
  );
}

function chooseIcon(
  account: TransferAccount | TransferDestination | undefined,
  iconName: IconName | undefined,
): IconName | undefined {
  // The first match wins: a linked account that isn't a transfer destination gets the bank icon
  // even if iconName is 'CardCard'. An iconName other than the four tested here has no effect.
  if (iconName === 'GenericChecking' || isTransferDestination(account)) return 'GenericChecking';
  if (iconName === 'MoneyMovementBank' || account?.isLinkedAccount) return 'MoneyMovementBank';
  if (iconName === 'CardCard' || account?.isDebitCard) return 'CardCard';
  return iconName === 'GenericFennix' ? iconName : undefined;
}
