import { Card } from 'vantu-ui/molecules/cards/Card';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { templateTs1 } from '@/core/strings/templateTs1';
import { DiscoverMoreCell } from './DiscoverMoreCell';
import { DiscoverMoreSkeleton } from './DiscoverMoreSkeleton';
import './strings';
import { useDiscoverMoreItems } from './useDiscoverMoreItems';
import { useDiscoverMoreLoadEvent } from './useDiscoverMoreLoadEvent';
import { useDiscoverMoreNavigation } from './useDiscoverMoreNavigation';

/** The products that the customer doesn't hold yet and may take up now. */
export function DiscoverMore() {
  const { open } = useDiscoverMoreNavigation();
  const { fixedItems, expandableItems = [], ...state } = useDiscoverMoreItems();
  const { isLoading, shouldShowDiscoverMore } = state;
  const items = [...fixedItems, ...expandableItems];
  useDiscoverMoreLoadEvent(isLoading, items);
  if (!isLoading && (!shouldShowDiscoverMore || fixedItems.length === 0)) return null;
  return (
    <>
      <SectionTitle title={templateTs1('discoverMore')} testID="discover-more-title" />
      {isLoading ? (
        <DiscoverMoreSkeleton />
      ) : (
        <Card
          backgroundColor="translucent"
          variant="flat"
          analytics={['DiscoverMoreCard']}
          testID="discover-more-card-expandable-card"
        >
          {items.map((item) => (
            <DiscoverMoreCell key={item.name} {...item} onPress={open} withDivider={false} />
          ))}
        </Card>
      )}
    </>
  );
}
