import { Card } from 'vantu-ui/molecules/cards/Card';
import { type ProfileDetail, ProfileDetailItem } from './ProfileDetailItem';

/** Details with a line between each two. */
export function DetailsCard({ items, testID }: { items: ProfileDetail[]; testID: string }) {
  const shown = items.filter(({ isHidden }) => !isHidden);
  return (
    <Card testID={testID}>
      {shown.map((item, index) => (
        <ProfileDetailItem
          key={item.key}
          item={{ ...item, borderBottom: index < shown.length - 1 }}
        />
      ))}
    </Card>
  );
}
