import { Link } from '../../atoms/Link';
import { getKitString } from '../../strings/getKitString';
import { NavigationHeaderAction } from '../header/NavigationHeaderAction';
import type { SheetLeftAction } from './actionSheetHeaderProps';

/** What a sheet's header offers on the left, if anything: a word, or else an icon that leads back. */
export function ActionSheetLeftAction(props: SheetLeftAction & { testID: string }) {
  const { onLeftActionPress: onPress, leftActionDisabled: disabled, analytics, testID } = props;
  const { leftActionText, leftActionIcon } = props;
  if (!onPress) return null;
  const action = { onPress, disabled, analytics, testID };
  if (leftActionText) return <Link {...action} variant="title-m-medium" label={leftActionText} />;
  if (!leftActionIcon) return null;
  const color = disabled ? 'contentDisabled' : 'primaryA';
  return (
    <NavigationHeaderAction
      {...action}
      icon={leftActionIcon}
      color={color}
      accessibilityLabel={getKitString('back')}
    />
  );
}
