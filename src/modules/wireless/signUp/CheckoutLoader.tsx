import { useAccessibilityAnnouncement } from 'vantu-ui/accessibility/AnnouncementContext';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { LoaderDots } from 'vantu-ui/molecules/LoaderDots';
import { Modal } from 'vantu-ui/overlay/Modal';
import { useBackPress } from 'vantu-ui/overlay/useBackPress';
import { useKeyHold } from 'vantu-ui/overlay/useKeyHold';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import './loaderStrings';

/** Brings the large library for animations, which the customer's plan can do without. */
const CarouselLoader = lazyScreen(
  () => import('./CarouselLoader'),
  'CarouselLoader',
  () => <Box height={56} />,
);

const TEXTS = {
  transfer: {
    carousel: [
      templateTs1('wirelessCheckoutScreenCarouselPortingText1'),
      templateTs1('wirelessCheckoutScreenCarouselPortingText2'),
      templateTs1('wirelessCheckoutScreenCarouselPortingText3'),
    ],
    subheader: templateTs1('wirelessCheckoutScreenCarouselPortingSubheader'),
  },
  newNumber: {
    carousel: [
      templateTs1('wirelessCheckoutScreenCarouselText1'),
      templateTs1('wirelessCheckoutScreenCarouselText2'),
      templateTs1('wirelessCheckoutScreenCarouselText3'),
    ],
    subheader: templateTs1('wirelessCheckoutScreenCarouselSubheader'),
  },
};

interface CheckoutLoaderProps {
  visible: boolean;
  /** "transfer" when a number comes along from another carrier. */
  type?: string;
}

/** Covers the screen while the phone plan is set up. */
export function CheckoutLoader({ visible, type }: CheckoutLoaderProps) {
  const { carousel, subheader } = type === 'transfer' ? TEXTS.transfer : TEXTS.newNumber;
  useAccessibilityAnnouncement({
    stringToAnnounce: `${carousel[0]}. ${subheader}`,
    shouldAnnounce: visible,
  });
  return (
    <FullScreenCarouselLoader
      visible={visible}
      dotsColor="productWirelessPrimary"
      carouselTexts={carousel}
      subheaderText={subheader}
      testID="checkout-loader"
    />
  );
}

interface FullScreenCarouselLoaderProps {
  visible: boolean;
  dotsColor?: ColorKey;
  carouselTexts: readonly string[];
  subheaderText?: string;
  testID: string;
}

const ABOVE_ALL = 1000;

function FullScreenCarouselLoader(props: FullScreenCarouselLoaderProps) {
  const {
    visible,
    dotsColor = 'productBrandPrimary',
    carouselTexts,
    subheaderText,
    testID,
  } = props;
  useKeyHold(visible);
  useBackPress(visible);
  return (
    <Modal
      visible={visible}
      variant="opaque"
      centerContent
      presentationType="LOADER"
      zIndex={ABOVE_ALL}
      persistKeyboard={!visible}
      testID={testID}
    >
      <Box width="100%" alignItems="center" paddingHorizontal="m">
        <Box marginVertical="m">
          <LoaderDots size={20} variant={dotsColor} testID="fs-loader-animation" />
        </Box>
        <CarouselLoader texts={carouselTexts} testID={`${testID}-carousel`} />
        {subheaderText ? (
          <Text variant="body-s-regular" color="contentSecondary" textAlign="center" marginTop="s">
            {subheaderText}
          </Text>
        ) : null}
      </Box>
    </Modal>
  );
}
