import { useContext } from 'react';
import { SheetPartsContext, type SheetScrollViewProps } from './SheetPartsContext';

export function ActionSheetScrollView(props: SheetScrollViewProps) {
  const { ScrollView } = useContext(SheetPartsContext);
  return <ScrollView {...props} />;
}
