import { Popover as KitPopover, type PopoverProps } from 'vantu-ui/organisms/popover/Popover';
import { useRegisterPopover } from './useRegisterPopover';

/** An element that tours can point at while it is on the page. */
export function Popover({ productType = 'Product Agnostic', ...props }: PopoverProps) {
  useRegisterPopover(props.popoverId);
  return <KitPopover {...props} productType={productType} />;
}
