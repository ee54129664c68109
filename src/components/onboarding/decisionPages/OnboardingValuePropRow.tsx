/*
 * Draws value props as columns of equal width, each with its image above its description, and
 * offers valuePropOf to build one from an icon name and a text. The row keys its columns by
 * position, so they carry no identity beyond their order.
 */
import type { ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import type { IconName } from 'vantu-ui/icons/icons';
import { positionKey } from 'vantu-ui/utils/positionKey';

/**
 * A string description gets the row's text style and a test id with its index, such as
 * "onboarding-value-prop-0-text"; a node is drawn as it is.
 */
export type ValueProp = { image: ReactNode; description: ReactNode };

/** Short reasons for a product, side by side. */
export const OnboardingValuePropRow = ({ valueProps }: { valueProps: ValueProp[] }) => (
  <Box flexDirection="row" justifyContent="space-between" gap="s" width="100%">
    {valueProps.map(({ image, description }, index) => (
      <Box key={positionKey('value-prop', index)} flex={1} alignItems="center" gap="s">
        {image}
        {typeof description === 'string' ? (
          <Text
            variant="title-xs-regular"
            color="contentSecondary"
            textAlign="center"
            testID={`onboarding-value-prop-${index}-text`}
          >
            {description}
          </Text>
        ) : (
          description
        )}
      </Box>
    ))}
  </Box>
);

/** One of them with an icon. */
export const valuePropOf = (
  icon: IconName,
  description: string,
  testID = `${icon}-icon`,
): ValueProp => ({
  image: <VANTUIcon name={icon} size="xl" color="contentPrimary" testID={testID} />,
  description,
});
