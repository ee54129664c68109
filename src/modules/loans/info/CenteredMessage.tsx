import { ENDING } from 'vantu-ui/accessibility/ending';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import type { IconName } from 'vantu-ui/icons/icons';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { useEndsWaiting } from 'vantu-ui/overlay/useEndsWaiting';

type CenteredMessageProps = { icon: IconName; title: string; text?: string; testID: string };

/** All that a page has to say, in its middle. */
export function CenteredMessage({ icon, title, text, testID }: CenteredMessageProps) {
  useEndsWaiting();
  return (
    <Box flex={1} alignItems="center" justifyContent="center" gap="m" padding="m" {...ENDING}>
      <CircleWell size="xxl" color="backgroundTertiary">
        <VANTUIcon name={icon} size="xl" color="productLoansPrimary" />
      </CircleWell>
      <Text
        variant="title-l-bold"
        textAlign="center"
        accessibilityRole="header"
        testID={`${testID}-header`}
      >
        {title}
      </Text>
      {text ? (
        <Text
          variant="body-m-regular"
          color="contentSecondary"
          textAlign="center"
          testID={`${testID}-subheader`}
        >
          {text}
        </Text>
      ) : null}
    </Box>
  );
}
