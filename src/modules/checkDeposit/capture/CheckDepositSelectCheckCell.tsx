/*
 * Shows one side of a check as a pressable row whose icon, texts and spoken label follow from the
 * state of its photo. getPhotoCellStatus reduces the photo to one of three states, and two tables
 * turn that state into an icon and a string key.
 */
import { CellChevron } from 'vantu-ui/atoms/CellChevron';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CheckPhoto } from '@/platform/checkCamera/CheckPhoto';
import '../strings';

interface CheckDepositSelectCheckCellProps {
  displayName: string;
  /**
   * Undefined until this side has been photographed. Its warnings must differ from one another,
   * since each text serves as the React key of its line.
   */
  photo?: CheckPhoto;
  onPress: () => void;
  borderBottom?: boolean;
  testID: string;
}

/** One side of the check: a press photographs it, again if need be. */
export function CheckDepositSelectCheckCell(props: CheckDepositSelectCheckCellProps) {
  const { displayName, photo, testID, borderBottom, onPress } = props;
  // The warnings are also added to the spoken label after the status, as the icon and its colour
  // say nothing to a screen reader.
  const status = getPhotoCellStatus(photo);
  return (
    <SmallCell
      LeftmostColumn={<VANTUIcon name="CashControlCheckDeposit" size="l" product="Cash" />}
      leftColumnPrimaryLabel={displayName}
      LeftColumnSecondary={photo?.warnings.map((warning) => (
        <Text key={warning} variant="title-s-regular" color="accentE">
          {templateTs1('remoteCheckDepositErrorText', { errorDescription: warning })}
        </Text>
      ))}
      RightmostColumn={STATUS_ICONS[status]}
      rightmostColumnLayoutProps={{ alignSelf: status === 'error' ? 'flex-start' : 'center' }}
      chevron={false}
      borderBottom={borderBottom}
      accessibilityRole="button"
      accessibilityLabel={[
        templateTs1(STATUS_NAMES[status], { side: displayName }),
        ...(photo?.warnings ?? []),
      ].join('. ')}
      onPress={onPress}
      analytics={['CheckDepositPhoto', { side: testID }]}
      testID={testID}
    />
  );
}

export function getPhotoCellStatus(photo: CheckPhoto | undefined) {
  // The image is looked at first, so a photo without one is empty whatever its warnings say.
  if (!photo?.image) return 'empty';
  return photo.warnings.length > 0 ? 'error' : 'complete';
}

/**
 * Both tables need an entry for each state that getPhotoCellStatus can return. They may stand
 * below the component because it reads them only when it renders.
 */
const STATUS_ICONS = {
  empty: <CellChevron />,
  complete: <VANTUIcon name="GenericCheck" product="Cash" />,
  error: <VANTUIcon name="GenericInfo" color="accentE" />,
};

const STATUS_NAMES = {
  empty: 'remoteCheckDepositPhotoMissing',
  complete: 'remoteCheckDepositPhotoTaken',
  error: 'remoteCheckDepositPhotoUnclear',
} as const;
