import { useRef, useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Text } from 'vantu-ui/atoms/Text';
import { useThemedWindowDimensions } from 'vantu-ui/hooks/useThemedWindowDimensions';
import { Carousel } from 'vantu-ui/molecules/carousel/Carousel';
import type { CarouselHandle } from 'vantu-ui/molecules/carousel/carouselProps';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { GallerySample } from './GallerySample';

interface Tile {
  name: string;
  color: ColorKey;
}

const TILES: Tile[] = [
  { name: 'Pay bills on time', color: 'productCash2ExtraDark' },
  { name: 'Save for a rainy day', color: 'productSavings2ExtraDark' },
  { name: 'Build your credit', color: 'productCreditBuilder2ExtraDark' },
  { name: 'Earn points', color: 'productPoints2ExtraDark' },
];

const getDotLabel = (index: number, total: number) => `Tile ${index + 1} of ${total}`;

export function GalleryCarousels() {
  const { width } = useThemedWindowDimensions();
  const { spacing } = useDesignTheme();
  const carousel = useRef<CarouselHandle>(null);
  const [presses, setPresses] = useState(0);
  const [tiles, setTiles] = useState<Tile[]>([]);
  const pageWidth = width - 2 * spacing.gutter;

  const renderItem = ({ item }: { item: Tile }) => (
    <PressableContainer
      flex={1}
      padding="m"
      minHeight={64}
      borderRadius={16}
      justifyContent="center"
      backgroundColor={item.color}
      onPress={() => setPresses((count) => count + 1)}
    >
      <Text variant="title-s-bold">{item.name}</Text>
    </PressableContainer>
  );
  const shared = { renderItem, getPaginationItemAccessibilityLabel: getDotLabel };

  return (
    // Carousels run to the edges of the screen.
    <Box style={{ marginHorizontal: -spacing.gutter }}>
      <Text testID="presses">{`Pressed: ${presses}`}</Text>
      <GallerySample label="One task a page">
        <Carousel
          {...shared}
          ref={carousel}
          testID="tasks"
          data={TILES}
          height={64}
          gap="gutter"
          paddingHorizontal="gutter"
          itemWidth={pageWidth}
        />
      </GallerySample>
      <GallerySample label="Looping, moves on by itself">
        <Carousel
          {...shared}
          testID="showcase"
          data={TILES.slice(0, 3)}
          height={240}
          gap="m"
          paddingHorizontal="huge"
          itemWidth={width - 4 * spacing.m}
          infinite
          autoScroll
          analytics={['GalleryShowcase']}
        />
      </GallerySample>
      <GallerySample label="Several in sight, a width for each">
        <Carousel
          {...shared}
          testID="widths"
          data={TILES}
          height={120}
          gap="s"
          paddingHorizontal="gutter"
          itemWidth={[160, 220, 280, 160]}
        />
      </GallerySample>
      <GallerySample label="Starts empty; a press adds a tile">
        <PressableContainer
          testID="add-tile"
          onPress={() => setTiles(TILES.slice(0, tiles.length + 1))}
          paddingHorizontal="gutter"
        >
          <Text>Add a tile</Text>
        </PressableContainer>
        <Carousel
          {...shared}
          testID="growing"
          data={tiles}
          gap="gutter"
          paddingHorizontal="gutter"
          itemWidth={pageWidth}
          isLoading={tiles.length === 0}
          height={64}
        />
      </GallerySample>
    </Box>
  );
}
