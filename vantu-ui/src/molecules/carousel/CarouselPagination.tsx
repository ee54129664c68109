import { Box } from '../../atoms/Box';
import { PressableContainer } from '../../atoms/PressableContainer';
import type { ColorKey } from '../../theme/colors';
import { OWN_COLORS } from '../../theme/styles';
import type { CarouselPaginationLook } from './carouselProps';

interface CarouselPaginationProps extends CarouselPaginationLook {
  total: number;
  selectedIndex: number;
  /** Goes to the item of a dot; without it the dots only show where the carousel stands. */
  onPress?: (index: number) => void;
  testID?: string;
}

const DOT_COLORS = {
  light: { selected: 'white', other: 'gray400' },
  dark: { selected: 'black', other: 'gray300' },
} satisfies Record<string, Record<string, ColorKey>>;

const DOT_SIZE = 8;

/** One dot for each item of a carousel. */
export function CarouselPagination(props: CarouselPaginationProps) {
  const {
    total,
    selectedIndex,
    onPress,
    testID,
    paginationColor = 'light',
    paginationMargin = 's',
    getPaginationItemAccessibilityLabel = getPlainLabel,
  } = props;
  const { selected, other } = DOT_COLORS[paginationColor];
  const dots = Array.from({ length: total }, (_, index) => ({
    index,
    isSelected: index === selectedIndex,
  }));
  return (
    <Box
      flexDirection="row"
      flexWrap="wrap"
      justifyContent="center"
      marginTop={paginationMargin}
      testID={`${testID}-pagination`}
    >
      {dots.map(({ index, isSelected }) => (
        <PressableContainer
          key={index}
          accessibilityRole="button"
          accessibilityLabel={getPaginationItemAccessibilityLabel(index, total)}
          // No tab: a browser's reader leaves the text for one that is selected as it only comes by the items.
          aria-current={isSelected}
          accessibilityState={{ selected: isSelected }}
          onPress={onPress && (() => onPress(index))}
          hitSlop={{ top: 8, bottom: 8 }}
          padding="tiny"
          testID={`${testID}-pagination-${index}`}
        >
          <Box
            width={DOT_SIZE}
            height={DOT_SIZE}
            borderRadius={DOT_SIZE / 2}
            backgroundColor={isSelected ? selected : other}
            style={OWN_COLORS}
          />
        </PressableContainer>
      ))}
    </Box>
  );
}

/** Nothing but numbers, for carousels that name no dots: by an item's own name a dot would seem to open it. */
const getPlainLabel = (index: number, total: number) => `${index + 1} / ${total}`;
