import { Box } from '../../atoms/Box';
import { CellChevron } from '../../atoms/CellChevron';
import { PressableContainer } from '../../atoms/PressableContainer';
import { Text } from '../../atoms/Text';
import type { ColorKey } from '../../theme/colors';
import { TimelineMarker } from './TimelineMarker';
import type { TimelineRowProps } from './timelineRowProps';

function headerColor(props: TimelineRowProps): ColorKey {
  if (props.hasDisabledStyle) return 'contentTertiary';
  if (props.linkHeader) return props.linkHeaderProductColor ?? 'contentLink';
  return props.isPending ? 'contentSecondary' : 'contentPrimary';
}

/** One step of a timeline. */
export function TimelineRow(props: TimelineRowProps) {
  const { header, subheader, chevron, onPress, disabled, isHeaderMultiLine, testID } = props;
  const { subHeaderTextColor = 'contentSecondary' } = props;
  return (
    <PressableContainer
      accessible={Boolean(onPress)}
      flexDirection="row"
      gap="s"
      disabled={disabled}
      onPress={onPress}
      testID={testID}
    >
      <TimelineMarker {...props} />
      <Box flex={1} paddingBottom={props.isLastItem ? 'none' : 'm'}>
        <Text
          variant="title-s-medium"
          color={headerColor(props)}
          numberOfLines={isHeaderMultiLine ? undefined : 1}
          testID={`${testID}-header`}
        >
          {header}
        </Text>
        {subheader ? (
          <Text
            variant="title-xs-regular"
            color={props.hasDisabledStyle ? 'contentTertiary' : subHeaderTextColor}
            testID={`${testID}-subheader`}
          >
            {subheader}
          </Text>
        ) : null}
      </Box>
      {chevron ? (
        <Box height={24} justifyContent="center">
          <CellChevron testID={testID} />
        </Box>
      ) : null}
    </PressableContainer>
  );
}
