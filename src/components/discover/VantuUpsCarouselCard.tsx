/*
 * Draws one carousel card: background, optional gradient, eyebrow, title, subheader, picture and a
 * row of buttons. usePresses first turns the card's handlers and routes into up to three presses,
 * and the markup only hands these to the card, the title and CardTwoButtonLayout. A press that
 * comes out undefined also shapes the card: without a second one there is no second button.
 */
import { StyleSheet } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Text } from 'vantu-ui/atoms/Text';
import { useIsEnlarged } from 'vantu-ui/hooks/useIsEnlarged';
import { CardPressableBox } from 'vantu-ui/molecules/cards/CardPressableBox';
import { LinearGradientBackground } from 'vantu-ui/molecules/LinearGradientBackground';
import { getProductColor } from 'vantu-ui/theme/getProductColor';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { useOpener } from '@/core/navigation/useOpenRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { BrandEyebrow, DiscoverCarouselCard } from '@/domain/discover/DiscoverCarouselCard';
import { CardTwoButtonLayout } from './CardTwoButtonLayout';
import { MultipleFormatImage } from './showcase/MultipleFormatImage';
import './strings';

/** The width of a card in a carousel. */
export const SHOWCASE_MINI_CARD_WIDTH = 340;

const PICTURE_SIZE = 72;

/** Draws the cards of all carousels on "Discover". */
export const renderVantuUpsCarouselCard = ({ item }: { item: DiscoverCarouselCard }) => (
  <VantuUpsCarouselCard card={item} />
);

function VantuUpsCarouselCard({ card }: { card: DiscoverCarouselCard }) {
  // The product decides the background colour; a card without one takes that of Points.
  const { analytics, header, subheader, product = 'Points', gradient, borderWidth = 0 } = card;
  const { showcaseSingleCardMiniVariants: look } = useDesignTheme();
  const { press, pressFirst, pressSecond, hasOwnTarget } = usePresses(card);
  // The ids of the texts and buttons are built from this one, so tests can tell cards apart only
  // if the card ids differ.
  const testID = `discover-card-${card.id}`;
  // There the words take the picture's room, and the card is as high as they are.
  const isEnlarged = useIsEnlarged();
  // Built ahead of the markup, which places it either inside a pressable or bare, depending on
  // hasOwnTarget.
  const title = (
    <Text variant="title-m-bold" numberOfLines={2} testID={`${testID}-title`}>
      {header}
    </Text>
  );
  // The order of the props matters: the defaults come first, v2 overrides them when the text is
  // enlarged, and what follows wins over both. Spreading false adds nothing.
  return (
    <CardPressableBox
      {...look.defaults}
      {...(isEnlarged && look.v2)}
      // Its controls are the title and the buttons; a press beside them does the same as the first.
      accessible={false}
      animation="scale"
      backgroundColor={getProductColor({ product, variant: darkestShadeOf(product) }).themeColorKey}
      borderWidth={borderWidth}
      borderColor="borderSecondary"
      padding="m"
      justifyContent="space-between"
      gap={isEnlarged ? 's' : undefined}
      overflow="hidden"
      onPress={press}
      analytics={analytics}
      testID={testID}
    >
      {gradient ? (
        <LinearGradientBackground
          gradient={{ useAngle: false, ...gradient }}
          style={StyleSheet.absoluteFill}
        />
      ) : null}
      <Box flexDirection="row" gap="s">
        <Box flex={1} gap="tiny">
          <Text
            variant="title-xs-bold"
            color={card.eyebrowColor ?? 'contentSecondary'}
            testID={`${testID}-eyebrow`}
          >
            {templateTs1(EYEBROWS[card.brandEyebrow])}
          </Text>
          {hasOwnTarget ? (
            <PressableContainer onPress={press} analytics={analytics}>
              {title}
            </PressableContainer>
          ) : (
            title
          )}
          <Text
            variant="title-xs-regular"
            color="contentSecondary"
            numberOfLines={2}
            testID={`${testID}-subhead`}
          >
            {subheader}
          </Text>
        </Box>
        {isEnlarged ? null : (
          <MultipleFormatImage
            ImageSource={card.imageSource}
            imageSize={PICTURE_SIZE}
            testID={testID}
          />
        )}
      </Box>
      <CardTwoButtonLayout
        analytics={analytics}
        subject={header}
        isDark={card.isDark}
        ctaText={card.ctaText}
        ctaColor={card.ctaColor}
        ctaOnPress={pressFirst}
        secondCtaText={card.secondCtaText}
        secondCtaOnPress={pressSecond}
        testID={testID}
      />
    </CardPressableBox>
  );
}

/** Credit builder has one dark shade only. */
const darkestShadeOf = (product: ProductName) =>
  product === 'CreditBuilder' ? 'ExtraDark' : '2ExtraDark';

/** What the card and its buttons do; nothing where the app has no such place. */
function usePresses(card: DiscoverCarouselCard) {
  const { onPress, ctaOnPress, route, primaryRoute, secondaryRoute } = card;
  const openerOf = useOpener();
  // openerOf is called under a condition here, so it has to remain a plain function; a hook would
  // break the rules of React.
  const open = route && openerOf(route);
  const openFirst = primaryRoute && openerOf(primaryRoute);
  // Undefined, not an empty function, when there is neither a handler nor an opener: hasOwnTarget
  // tests for that.
  const press =
    onPress || open
      ? () => {
          // With both present the handler runs first and isn't awaited. If it throws, the route
          // doesn't open.
          onPress?.();
          open?.();
        }
      : undefined;
  // The first button takes ctaOnPress, else the opener of primaryRoute, else the press of the
  // card. With only a route to About, button and card share one press, hasOwnTarget is false and
  // the title stays plain text. With a primaryRoute to PayIn as well, the button opens PayIn, so
  // the title becomes pressable to keep About within reach.
  return {
    press,
    pressFirst: ctaOnPress ?? openFirst ?? press,
    pressSecond: secondaryRoute && openerOf(secondaryRoute),
    /** No button leads where the card does. */
    hasOwnTarget: press !== undefined && Boolean(ctaOnPress ?? openFirst),
  };
}

/**
 * Maps a brand to the key of its text. The satisfies clause makes the compiler demand an entry for
 * a new member of BrandEyebrow, while as const keeps the exact keys for templateTs1. Brands may
 * share a text, as vantu and tamlo do.
 */
const EYEBROWS = {
  vantu: 'discoverEyebrowTamlo',
  tamlo: 'discoverEyebrowTamlo',
  vantucash: 'discoverEyebrowCash',
  tamlocash: 'discoverEyebrowCash',
  vantucashplus: 'discoverEyebrowCashPlus',
  tamlorewards: 'discoverEyebrowRewards',
  wallet: 'discoverEyebrowWallet',
  creditscore: 'discoverEyebrowCreditScore',
  creditbuilder: 'discoverEyebrowCreditBuilder',
  creditcard: 'discoverEyebrowCreditCard',
  cashrewardscard: 'discoverEyebrowCashRewardsCard',
  loans: 'discoverEyebrowLoans',
  paylater: 'discoverEyebrowPayLater',
  wireless: 'discoverEyebrowWireless',
} as const satisfies Record<BrandEyebrow, string>;
