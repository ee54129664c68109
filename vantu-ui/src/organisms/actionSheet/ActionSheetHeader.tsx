import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { getKitString } from '../../strings/getKitString';
import { NavigationHeaderAction } from '../header/NavigationHeaderAction';
import { ActionSheetLeftAction } from './ActionSheetLeftAction';
import type { ActionSheetHeaderProps } from './actionSheetHeaderProps';

/** The title stays in the middle whatever stands beside it. */
export function ActionSheetHeader(props: ActionSheetHeaderProps) {
  const { title, titleSize = 'xs', productTitle, subTitle, closeAction, testId } = props;
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      paddingHorizontal="m"
      paddingVertical={title ? 'xs' : undefined}
      backgroundColor={props.backgroundColor}
      testID={`${testId}-action-sheet-header`}
    >
      <Box flexGrow={1} flexBasis={0} alignItems="flex-start">
        <ActionSheetLeftAction
          {...props.leftAction}
          testID={`${testId}-action-sheet-header-left`}
        />
      </Box>
      <Box alignItems="center" maxWidth="66%">
        {title ? (
          <Text
            accessibilityRole="header"
            variant={`title-${titleSize}-regular-corvel`}
            color={props.titleColor}
            textAlign="center"
            numberOfLines={1}
            testID="action-sheet-title-text"
          >
            {productTitle ? `${title} ${productTitle}` : title}
          </Text>
        ) : null}
        {subTitle ? (
          <Text variant="title-xs-regular" color={props.subTitleColor} textAlign="center">
            {subTitle}
          </Text>
        ) : null}
      </Box>
      <Box flexGrow={1} flexBasis={0} alignItems="flex-end">
        {closeAction ? (
          <NavigationHeaderAction
            accessibilityLabel={getKitString('close')}
            icon="GenericClose"
            color="primaryA"
            onPress={closeAction.onCloseActionPress}
            analytics={closeAction.analytics}
            testID={`${testId}-action-sheet-header-close`}
          />
        ) : null}
      </Box>
    </Box>
  );
}
