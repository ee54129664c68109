import { useHeaderHeight } from '@react-navigation/elements';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/SmallCell';
import { CardSectionSkeleton } from 'vantu-ui/templates/CardSectionSkeleton';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { ProfileMenu, type ProfileMenuItem } from '@/core/layout/ProfileMenu';
import { useLoadBankingFeatures } from './useLoadBankingFeatures';

export type DocumentMenuItem = ProfileMenuItem & { isVisible: boolean };

interface DocumentMenuProps {
  items: DocumentMenuItem[];
  /** Said when there is no product to choose. */
  emptyText: string;
  testID: string;
}

/** The products whose papers the customer may see. */
export function DocumentMenu({ items, emptyText, testID }: DocumentMenuProps) {
  const { isLoading } = useLoadBankingFeatures();
  const visible = items.filter(({ isVisible }) => isVisible);
  return (
    <ScrollLayout headerHeight={useHeaderHeight()} testID={testID}>
      {isLoading ? (
        <CardSectionSkeleton numberOfCells={items.length} testID={`${testID}-skeleton`} />
      ) : (
        <Card marginTop="m">
          {visible.length > 0 ? (
            <ProfileMenu menuItems={visible} />
          ) : (
            <SmallCell leftColumnPrimaryLabel={emptyText} chevron={false} />
          )}
        </Card>
      )}
    </ScrollLayout>
  );
}
