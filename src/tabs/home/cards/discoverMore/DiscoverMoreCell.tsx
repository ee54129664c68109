import { Divider } from 'vantu-ui/atoms/Divider';
import { EyebrowCell } from 'vantu-ui/molecules/cells/EyebrowCell';
import { DiscoverMoreIcon } from './DiscoverMoreIcon';
import type { DiscoverMoreItem, DiscoverMoreName } from './DiscoverMoreItem';

type DiscoverMoreCellProps = Omit<DiscoverMoreItem, 'defaultOrder'> & {
  onPress: (name: DiscoverMoreName) => void;
  withDivider?: boolean;
};

export function DiscoverMoreCell(props: DiscoverMoreCellProps) {
  const { name, iconName, product, primaryLabel, secondaryLabel, testID } = props;
  const { analytics, onPress, withDivider = true } = props;
  return (
    <>
      {withDivider ? <Divider color="borderPrimary" /> : null}
      <EyebrowCell
        chevron
        leftColumnPrimaryLabel={primaryLabel}
        leftColumnSecondaryLabel={secondaryLabel}
        multilineSecondaryLabel
        LeftmostColumn={<DiscoverMoreIcon iconName={iconName} product={product} testID={testID} />}
        onPress={() => onPress(name)}
        analytics={analytics}
        testID={testID}
      />
    </>
  );
}
