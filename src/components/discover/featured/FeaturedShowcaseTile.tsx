/*
 * Draws a large offer tile, or a skeleton while it loads. The texts, arrows and button keep their
 * own height, and FoldingPicture gets the room that is left. Whether the tile is folded is up to
 * the parent: isCollapsed comes in, onArrowPress goes out, and the picture glides to the new
 * state. The countdown sits over the open picture and moves below the texts when it is folded.
 */
import { Animated, Easing, type ImageSourcePropType, StyleSheet } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Skeleton } from 'vantu-ui/atoms/Skeleton';
import { Text } from 'vantu-ui/atoms/Text';
import { ThemedImage } from 'vantu-ui/atoms/ThemedImage';
import { usePictureFailure } from 'vantu-ui/hooks/usePictureFailure';
import { Button } from 'vantu-ui/molecules/button/Button';
import { CardPressableBox } from 'vantu-ui/molecules/cards/CardPressableBox';
import { useGlide } from 'vantu-ui/motion/useGlide';
import { getProductColor } from 'vantu-ui/theme/getProductColor';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { useOpener } from '@/core/navigation/useOpenRoute';
import type { FeaturedShowcaseCard } from '@/domain/discover/FeaturedShowcaseCard';
import { CountdownTimer } from './CountdownTimer';
import { DRAWINGS } from './drawings';
import { FeaturedShowcaseArrows } from './FeaturedShowcaseArrows';

/** What a tile takes where nothing folds it. */
export const FEATURED_TILE_HEIGHT = 260;
/**
 * Where the open picture starts before the layout grows or shrinks it to fit; folded, that start
 * is 0.
 */
const PICTURE_HEIGHT = 140;
const FOLDING = { durationMs: 400, easing: Easing.inOut(Easing.ease) };

interface FeaturedShowcaseTileProps {
  card: FeaturedShowcaseCard;
  isLoading: boolean;
  isCollapsed?: boolean;
  /** Folds the picture away, or shows it again; without it there are no arrows. */
  onArrowPress?: () => void;
  /** What the tile reports of itself beside its variant. */
  analyticsProps?: Record<string, unknown>;
}

/** A large tile for one offer, as high as its place in the carousel. */
export function FeaturedShowcaseTile(props: FeaturedShowcaseTileProps) {
  const { card, isCollapsed = false, onArrowPress, analyticsProps, isLoading } = props;
  const {
    header,
    subheader,
    product,
    testID,
    timerExpirationDate,
    arrowIconColorCollapsed = 'contentPrimary',
    arrowIconColorExpanded = 'contentPrimary',
  } = card;
  const { showcaseSingleCardMiniVariants: look } = useDesignTheme();
  const openerOf = useOpener();
  // A handler on the card replaces its route here, while in VantuUpsCarouselCard both run. With
  // neither, the press is undefined.
  const press = card.onPress ?? (card.route && openerOf(card.route));
  // The extra properties come last, so a TileVariant among them would override that of the card.
  // The as const keeps this a pair instead of an array of mixed items.
  const analytics = [
    'FeaturedShowcaseTile',
    { TileVariant: card.tileVariant, ...analyticsProps },
  ] as const;
  // This return has to stay below the hooks, which must run in the same order whether the tile is
  // loading or not.
  if (isLoading) {
    return <Skeleton flex={1} minHeight={FEATURED_TILE_HEIGHT} borderRadius={16} testID={testID} />;
  }
  // height and minHeight are set to undefined after the defaults are spread, to cancel any that
  // these bring; flex then decides the height. Moved above the spread, they would have no such
  // effect. The button further down needs both a text and a handler, and with only one of them it
  // isn't drawn.
  return (
    <CardPressableBox
      {...look.defaults}
      height={undefined}
      minHeight={undefined}
      flex={1}
      // Its controls are the headline and the buttons; a press beside them does the same as the first.
      accessible={false}
      animation="scale"
      backgroundColor={getProductColor({ product, variant: 'ExtraDark' }).themeColorKey}
      padding="m"
      overflow="hidden"
      onPress={press}
      analytics={analytics}
      testID={testID}
    >
      <Box flexDirection="row" justifyContent="space-between" gap="s">
        <PressableContainer
          flexShrink={1}
          maxWidth={310}
          onPress={press}
          analytics={analytics}
          testID={`${testID}-headline`}
        >
          <Text variant="title-l-bold-corvel" numberOfLines={2} testID={`${testID}-header`}>
            {header}
          </Text>
        </PressableContainer>
        {onArrowPress ? (
          <FeaturedShowcaseArrows
            isCollapsed={isCollapsed}
            color={isCollapsed ? arrowIconColorCollapsed : arrowIconColorExpanded}
            onPress={onArrowPress}
            testID={testID}
          />
        ) : null}
      </Box>
      <Text
        variant="title-s-regular"
        color="contentPrimary"
        numberOfLines={2}
        marginTop="tiny"
        testID={`${testID}-subheader`}
      >
        {subheader}
      </Text>
      {card.buttonText && card.buttonOnPress ? (
        <Box alignSelf="flex-start" marginTop="s">
          <Button
            size="small"
            color="white"
            onPress={card.buttonOnPress}
            analytics={analytics}
            testID={`${testID}-button`}
          >
            {card.buttonText}
          </Button>
        </Box>
      ) : null}
      <FoldingPicture
        url={card.imageUrl}
        drawing={DRAWINGS[card.tileVariant]}
        isFolded={isCollapsed}
      />
      {timerExpirationDate ? (
        <Box
          alignSelf="flex-start"
          // Over the picture, as long as there is one.
          {...(isCollapsed ? { marginTop: 's' } : { position: 'absolute', bottom: 24, left: 24 })}
        >
          <CountdownTimer
            expirationDate={timerExpirationDate}
            timerPrefix={card.timerPrefix}
            testID={`${testID}-timer`}
          />
        </Box>
      ) : null}
    </CardPressableBox>
  );
}

interface FoldingPictureProps {
  url: string;
  /**
   * Not every variant has one. If the picture fails and there is no drawing, its room stays empty.
   */
  drawing?: ImageSourcePropType;
  isFolded: boolean;
}

/** Takes the room that the texts leave. Where it can't be loaded, a drawing stands in. */
function FoldingPicture({ url, drawing, isFolded }: FoldingPictureProps) {
  const { hasFailed, fail } = usePictureFailure();
  // 1 is open and 0 is folded. The value drives flexBasis and marginTop, layout properties that
  // React Native's native driver can't animate, hence drivesSize.
  const share = useGlide(isFolded ? 0 : 1, { ...FOLDING, drivesSize: true });
  // Takes the folded value first, then the open one. Halfway, at 0.5, the basis is 70, the margin
  // 6, the scale 1.1 and the opacity 0.5, so the picture swells a little as it fades.
  const move = (folded: number, open: number) =>
    share.interpolate({ inputRange: [0, 1], outputRange: [folded, open] });
  // flexGrow stays at 1 when folded too, so the actual height depends on the room in the tile. The
  // opacity of 0 hides the picture whatever height remains.
  return (
    <Animated.View
      style={{
        flexGrow: 1,
        flexShrink: 1,
        flexBasis: move(0, PICTURE_HEIGHT),
        marginTop: move(0, 12),
        opacity: share,
        borderRadius: 8,
        overflow: 'hidden',
        transform: [{ scale: move(1.2, 1) }],
      }}
    >
      {hasFailed ? (
        <Box style={StyleSheet.absoluteFill} alignItems="center" justifyContent="center">
          {drawing ? (
            <ThemedImage source={drawing} resizeMode="contain" width="100%" height="100%" />
          ) : null}
        </Box>
      ) : (
        <ThemedImage
          source={{ uri: url }}
          resizeMode="cover"
          style={StyleSheet.absoluteFill}
          onError={fail}
        />
      )}
    </Animated.View>
  );
}
