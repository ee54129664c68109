import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';

type PunchCardTrackerProps = {
  title: string;
  subtitle: string;
  /** How often something has to be done, and how often it was. */
  target: number;
  fulfilled: number;
  complete: boolean;
  /** Of the marks; a color the theme doesn't know is taken as it comes. */
  checkedColor?: string;
  /** What each time brings, below its mark. */
  rewardValues?: string[];
  testID: string;
};

const MARK = 32;

/** One mark for each time that something has to be done for a reward. */
export function PunchCardTracker(props: PunchCardTrackerProps) {
  const {
    title,
    subtitle,
    target,
    fulfilled,
    complete,
    rewardValues,
    testID,
    checkedColor = 'productPointsPrimary',
  } = props;
  const { colors } = useDesignTheme();
  const color = colors[checkedColor as ColorKey] ?? checkedColor;
  const marks = Array.from({ length: target }, (_, index) => index);
  return (
    <Box paddingVertical="s" gap="s" testID={testID}>
      <Box>
        <Text variant="title-s-medium">{title}</Text>
        <Text variant="title-xs-regular" color="contentSecondary">
          {subtitle}
        </Text>
      </Box>
      <Box flexDirection="row" flexWrap="wrap" gap="s" aria-hidden>
        {marks.map((index) => {
          const isDone = complete || index < fulfilled;
          return (
            <Box key={index} alignItems="center" gap="tiny">
              <Box
                width={MARK}
                height={MARK}
                borderRadius={MARK / 2}
                borderWidth={isDone ? 0 : 1}
                borderColor="contentTertiary"
                alignItems="center"
                justifyContent="center"
                style={isDone && { backgroundColor: color }}
              >
                {isDone ? (
                  <VANTUIcon name="GenericCheck" size="m" color="backgroundPrimary" />
                ) : null}
              </Box>
              {rewardValues?.[index] ? (
                <Text variant="body-micro-medium" color="contentSecondary">
                  {rewardValues[index]}
                </Text>
              ) : null}
            </Box>
          );
        })}
      </Box>
    </Box>
  );
}
