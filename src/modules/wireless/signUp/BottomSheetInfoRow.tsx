import type { ComponentProps } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Skeleton } from 'vantu-ui/atoms/Skeleton';
import { Text } from 'vantu-ui/atoms/Text';
import type { ColorKey } from 'vantu-ui/theme/colors';

interface BottomSheetInfoRowProps {
  label: string;
  /** Makes the label a link. */
  labelInlineLinkProps?: Omit<ComponentProps<typeof InlineLink>, 'children'>;
  labelTextColor?: ColorKey;
  value: string;
  valueTextColor?: ColorKey;
  /** What is wrong with the value. */
  valueCaption?: string;
  skeleton?: boolean;
  testID: string;
}

/** A label and its value, in a sheet or a summary. */
export function BottomSheetInfoRow(props: BottomSheetInfoRowProps) {
  const {
    label,
    labelInlineLinkProps,
    value,
    valueCaption,
    skeleton = false,
    testID,
    labelTextColor = 'contentPrimary',
    valueTextColor = 'contentSecondary',
  } = props;
  return (
    <Box flexDirection="row" gap="m" paddingVertical="xs" testID={testID}>
      <Box flex={1}>
        {skeleton ? (
          <Skeleton width={93} height={LINE} />
        ) : (
          <Text variant="title-s-medium" color={labelTextColor} testID={`${testID}-label`}>
            {labelInlineLinkProps ? (
              <InlineLink {...labelInlineLinkProps}>{label}</InlineLink>
            ) : (
              label
            )}
          </Text>
        )}
      </Box>
      <Box alignItems="flex-end" maxWidth="60%">
        {skeleton ? (
          <Skeleton width={57} height={LINE} />
        ) : (
          <Text
            variant="title-s-medium"
            color={valueTextColor}
            textAlign="right"
            testID={`${testID}-value`}
          >
            {value}
          </Text>
        )}
        {valueCaption && !skeleton ? (
          <Text
            variant="title-xs-regular"
            color="red"
            textAlign="right"
            testID={`${testID}-value-caption`}
          >
            {valueCaption}
          </Text>
        ) : null}
      </Box>
    </Box>
  );
}

const LINE = 20;
