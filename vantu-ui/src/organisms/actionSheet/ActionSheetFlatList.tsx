import { useContext } from 'react';
import type { FlatListProps } from 'react-native';
import { SheetPartsContext } from './SheetPartsContext';

/** A long list in a sheet. */
export function ActionSheetFlatList<Item>(props: FlatListProps<Item>) {
  const { FlatList } = useContext(SheetPartsContext);
  return <FlatList {...props} />;
}
