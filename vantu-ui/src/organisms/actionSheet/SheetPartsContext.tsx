import { type ComponentType, createContext, type ReactNode, useContext } from 'react';
import { FlatList, type FlatListProps, ScrollView, type ScrollViewProps } from 'react-native';

export type SheetScrollViewProps = ScrollViewProps & { children: ReactNode };

/** Scrolling views that work with the drag of the sheet around them. */
interface SheetParts {
  ScrollView: ComponentType<SheetScrollViewProps>;
  FlatList: <Item>(props: FlatListProps<Item>) => ReactNode;
}

/** The sheet gives its own parts, so that screens needn't load the sheet to name them. */
export const SheetPartsContext = createContext<SheetParts>({
  ScrollView,
  FlatList: (props) => <FlatList {...props} />,
});

export function ActionSheetScrollView(props: SheetScrollViewProps) {
  const { ScrollView } = useContext(SheetPartsContext);
  return <ScrollView {...props} />;
}

/** A long list in a sheet. */
export function ActionSheetFlatList<Item>(props: FlatListProps<Item>) {
  const { FlatList } = useContext(SheetPartsContext);
  return <FlatList {...props} />;
}
