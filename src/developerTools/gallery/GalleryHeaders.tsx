import { Box } from 'vantu-ui/atoms/Box';
import { TamloLogo, VantuLogo } from 'vantu-ui/atoms/logos';
import { ProductDualText } from 'vantu-ui/molecules/ProductDualText';
import { HeaderProductTitle } from 'vantu-ui/organisms/header/HeaderProductTitle';
import { NavigationHeader } from 'vantu-ui/organisms/header/NavigationHeader';
import { NavigationHeaderAction } from 'vantu-ui/organisms/header/NavigationHeaderAction';
import { GallerySample } from './GallerySample';

const close = (
  <NavigationHeaderAction
    icon="GenericClose"
    accessibilityLabel="Close"
    onPress={() => {}}
    testID="close-nav-icon"
  />
);
const goBack = () => {};
const LONG_TITLE = 'A title much too long for the room between two controls';

export const GalleryHeaders = () => (
  <>
    <GallerySample label="Logo, without a title">
      <NavigationHeader headerRight={close} />
    </GallerySample>
    <GallerySample label="Title">
      <NavigationHeader title="Pay" canGoBack goBack={goBack} headerRight={close} />
    </GallerySample>
    <GallerySample label="Title and subtitle, cross">
      <NavigationHeader
        title="Transfer"
        subtitle="Step 1 of 3"
        canGoBack
        crossAsBack
        goBack={goBack}
      />
    </GallerySample>
    <GallerySample label="Long title">
      <NavigationHeader title={LONG_TITLE} canGoBack goBack={goBack} headerRight={close} />
    </GallerySample>
    <GallerySample label="Empty title">
      <NavigationHeader title=" " canGoBack goBack={goBack} />
    </GallerySample>
    <GallerySample label="Product title below the controls">
      <NavigationHeader
        isLowerHeader
        canGoBack
        goBack={goBack}
        headerTitle={<HeaderProductTitle title="Payment history" subtitle="High impact" />}
      />
    </GallerySample>
    <GallerySample label="Product names">
      <Box gap="s">
        {(['xs', 's', 'm', 'l'] as const).map((size) => (
          <ProductDualText
            key={size}
            size={size}
            text="tamlo"
            textSuffix="credit builder"
            plusIcon
            plusColor="contentPrimary"
          />
        ))}
      </Box>
    </GallerySample>
    <GallerySample label="Logos">
      <Box flexDirection="row" alignItems="center" gap="l">
        <VantuLogo color="contentPrimary" height={18} />
        <TamloLogo color="contentPrimary" height={18} />
        <VantuLogo color="contentTertiary" height={30} />
      </Box>
    </GallerySample>
  </>
);
