import { Box } from 'vantu-ui/atoms/Box';
import { HeadingBox } from 'vantu-ui/atoms/HeadingBox';
import { TamloLogo } from 'vantu-ui/atoms/logos';
import { Spacer } from 'vantu-ui/atoms/Spacer';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { ProductDualText, type ProductDualTextProps } from 'vantu-ui/molecules/ProductDualText';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isWeb } from '@/platform/os';
import { ProductLogos } from './ProductLogos';
import './strings';

/** A product's name as the title of a screen. */
const ProductTitle = (props: ProductDualTextProps) => (
  <ProductDualText size="m" accessibilityRole="header" {...props} />
);

export const CreditBuilderTitle = () => (
  <ProductTitle
    text={templateTs1('creditBuilderDual1')}
    textSuffix={templateTs1('creditBuilderDual2')}
    accessibilityLabel={templateTs1('creditBuilder')}
    testID="credit-builder-title"
  />
);

export const CreditScoreTitle = () => (
  <ProductLogos.VantuCreditScore size="m" testID="credit-score-title" />
);

export const VantuCashTitle = () => (
  <ProductTitle
    text={templateTs1('vantu')}
    textSuffix={templateTs1('cashCapitalized').toLowerCase()}
    testID="vantu-cash-title"
  />
);

export const VantuLoansTitle = () => (
  <ProductTitle
    text={templateTs1('vantu')}
    textSuffix={templateTs1('loans').toLowerCase()}
    testID="vantu-loans-title"
  />
);

const TamloTitle = ({ testID }: { testID: string }) => (
  <ProductTitle
    text={templateTs1('tamloDual1')}
    textSuffix={templateTs1('tamloDual2')}
    accessibilityLabel={templateTs1('tamlo')}
    testID={testID}
  />
);

export const TamloOnboardingL2LogoTitle = () => <TamloTitle testID="tamlo-l2-screen-title" />;

export const TamloTitleWithLogo = () => (
  <Box flexDirection="row" alignItems="center" justifyContent="center">
    <VANTUIcon
      name="WalletTamloLogoTile"
      color="accentA"
      size="m"
      testID="wallet-tamlo-logo-tile"
    />
    <Spacer horizontal="tiny" />
    <TamloTitle testID="tamlo-with-logo-screen-title" />
  </Box>
);

export const TamloCashPlusLogo = () => (
  <Text
    accessibilityRole="header"
    variant="title-xs-regular-corvel"
    testID="tamlo-cash-plus-screen-title"
  >
    {templateTs1('cashCapitalized')}
    <Box
      aria-hidden
      paddingLeft="_xxtiny"
      paddingTop="_xxs"
      paddingBottom={isWeb() ? undefined : '_xtiny'}
    >
      <VANTUIcon
        name="UtilityProductPlusBold"
        size="xxs"
        color="contentPrimary"
        testID="bankcard-plus-icon"
      />
    </Box>
  </Text>
);

export const TamloWalletL2Logo = () => (
  <ProductTitle
    text={templateTs1('tamloDual1')}
    textSuffix={templateTs1('wallet').toLowerCase()}
    testID="tamlo-wallet-l2-title"
  />
);

export const TamloWalletEcomLogo = () => (
  <HeadingBox accessibilityLabel={templateTs1('tamlo')}>
    <TamloLogo color="contentPrimary" height={18} testID="tamlo-wallet-ecom-title" />
  </HeadingBox>
);
