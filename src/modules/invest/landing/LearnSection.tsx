/*
 * Shows a titled tile that opens a help article in the browser. The whole tile is a single link,
 * so its texts and tag have no handlers of their own. An illustration shares the tile with the
 * text unless the layout is enlarged.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Text } from 'vantu-ui/atoms/Text';
import { ThemedImage } from 'vantu-ui/atoms/ThemedImage';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { useIsEnlarged } from 'vantu-ui/hooks/useIsEnlarged';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/** Leads to an article for those who never bought a share. */
export function LearnSection() {
  // Drives two choices that belong together: when enlarged, the picture is dropped and the text
  // column grows from 60% to the full width. Changing one alone would put the text over the
  // picture or leave a gap beside it.
  const isEnlarged = useIsEnlarged();
  // The picture is positioned absolutely and takes no room in the layout, which is why the text
  // column is limited in width. The minimum height of 150, less a border of 1 above and below,
  // leaves 148 for a picture of 140, so the hidden overflow doesn't cut its height.
  return (
    <Box marginHorizontal="gutter" marginBottom="l">
      <SectionTitle title={templateTs1('investLandingLearnTitle')} testID="invest-landing-learn" />
      <PressableContainer
        accessibilityRole="link"
        minHeight={150}
        padding="m"
        gap="xs"
        borderRadius={16}
        borderWidth={1}
        borderColor="productInvestDark"
        backgroundColor="backgroundSecondary"
        overflow="hidden"
        onPress={() => openUrlInBrowser(`${config.VANTU_HELP_URL}/first-investment`)}
        analytics={['InvestLearnTile']}
        testID="invest-landing-learn-tile"
      >
        {isEnlarged ? null : (
          <ThemedImage
            source={require('../../../../assets/images/invest/learnIllustration.png')}
            width={140}
            height={140}
            position="absolute"
            right={0}
            bottom={0}
            aria-hidden
          />
        )}
        <Box width={isEnlarged ? '100%' : '60%'} flex={1} gap="xs">
          <Text variant="title-l-bold" color="productInvestPrimary">
            {templateTs1('investLandingLearnHeading')}
          </Text>
          <Text variant="title-xs-regular" color="contentSecondary">
            {templateTs1('investLandingLearnText')}
          </Text>
        </Box>
        <Box
          alignSelf="flex-start"
          paddingHorizontal="xs"
          paddingVertical="tiny"
          borderRadius={8}
          backgroundColor="backgroundTertiary"
        >
          <Text variant="title-xs-medium" color="contentSecondary">
            {templateTs1('investLandingLearnTag')}
          </Text>
        </Box>
      </PressableContainer>
    </Box>
  );
}
