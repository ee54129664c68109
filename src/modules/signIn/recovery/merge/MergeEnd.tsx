import { LowContentInterstitialTemplate } from 'vantu-ui/templates/interstitials/LowContentInterstitialTemplate';
import { productTemplateColors } from '@/components/codeEntry/productTemplateColors';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetProduct } from '../../hooks/useGetProduct';

interface Props {
  title: string;
  subtitle?: string;
  onDone: () => void;
  testID: string;
}

/** Says why the accounts aren't one, in the look of the product that the customer applied for. */
export function MergeEnd({ onDone, ...texts }: Props) {
  const { product, productColor, ...colors } = productTemplateColors(useGetProduct().product);
  return (
    <LowContentInterstitialTemplate
      {...texts}
      {...colors}
      iconName="AccountSupport"
      backgroundColor="backgroundPrimary"
      primaryButtonLabel={templateTs1('done')}
      onContinue={onDone}
    />
  );
}
