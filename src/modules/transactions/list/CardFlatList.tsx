import { EndlessList } from 'vantu-ui/organisms/list/EndlessList';
import type { EndlessListProps } from 'vantu-ui/organisms/list/endlessListProps';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';

type CardFlatListProps<Item> = EndlessListProps<Item> & {
  backgroundColor?: ColorKey;
  borderColor?: ColorKey;
  borderWidth?: number;
  cardVariant?: 'elevated' | 'flat';
};

/** A long list that is one card. */
export function CardFlatList<Item>(props: CardFlatListProps<Item>) {
  const { backgroundColor = 'backgroundSecondary', borderColor = 'borderTertiary' } = props;
  const { borderWidth, cardVariant = 'elevated', contentContainerStyle, ...list } = props;
  const { cardVariants, colors, spacing } = useDesignTheme();
  const card = {
    ...cardVariants.defaults,
    ...cardVariants[cardVariant],
    backgroundColor: colors[backgroundColor],
    borderColor: colors[borderColor],
    borderWidth,
    paddingHorizontal: spacing.s,
  };
  return <EndlessList {...list} contentContainerStyle={[card, contentContainerStyle]} />;
}
