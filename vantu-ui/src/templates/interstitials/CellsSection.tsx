import { VANTUIcon } from '../../atoms/VANTUIcon';
import type { IconName } from '../../icons/icons';
import { CircleWell } from '../../molecules/CircleWell';
import { SmallCell } from '../../molecules/cells/SmallCell';
import type { ColorKey } from '../../theme/colors';

export interface CellsSectionItem {
  leftColumnPrimaryLabel: string;
  leftColumnPrimaryLabelColor?: ColorKey;
  leftColumnSecondaryLabel?: string;
  leftColumnSecondaryLabelColor?: ColorKey;
  iconName: IconName;
  iconColor: ColorKey;
  iconWellColor?: ColorKey;
}

interface CellsSectionProps {
  cellsData: readonly CellsSectionItem[];
  testID?: string;
}

/** What an offer brings, a line each, on a light background. */
export const CellsSection = ({ cellsData, testID }: CellsSectionProps) =>
  cellsData.map((cell, index) => {
    const { iconName, leftColumnSecondaryLabel: secondary } = cell;
    const cellID = `${testID}-${index}`;
    return (
      <SmallCell
        key={cellID}
        chevron={false}
        multilinePrimaryLabel
        multilineSecondaryLabel
        leftColumnPrimaryLabel={{
          text: cell.leftColumnPrimaryLabel,
          color: cell.leftColumnPrimaryLabelColor ?? 'primaryB',
        }}
        leftColumnSecondaryLabel={
          secondary
            ? { text: secondary, color: cell.leftColumnSecondaryLabelColor ?? 'primaryB' }
            : undefined
        }
        LeftmostColumn={
          <CircleWell
            size="default"
            color={cell.iconWellColor ?? 'primaryB'}
            testID={`${cellID}-${iconName}-cell-icon-well`}
          >
            <VANTUIcon
              name={iconName}
              color={cell.iconColor}
              size="default"
              testID={`${cellID}-${iconName}-cell-icon`}
            />
          </CircleWell>
        }
        testID={`${cellID}-cell`}
      />
    );
  });
