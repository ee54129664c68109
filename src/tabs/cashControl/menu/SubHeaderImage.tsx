/*
 * Draws a company's name from LOGOS on a small rounded background, or nothing if the name has no
 * entry there.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { LOGOS, type LogoName } from './logos';

export function SubHeaderImage({ imageName }: { imageName: LogoName }) {
  if (!LOGOS[imageName]) return null;
  return (
    <Box backgroundColor="backgroundTertiary" borderRadius={8} paddingHorizontal="xs">
      <Text variant="title-xs-bold" color="contentSecondary">
        {LOGOS[imageName]}
      </Text>
    </Box>
  );
}
