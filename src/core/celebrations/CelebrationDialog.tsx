import { useState } from 'react';
import { ScrollView, useWindowDimensions } from 'react-native';
import { useDialogText } from 'vantu-ui/accessibility/useDialogText';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Button } from 'vantu-ui/molecules/button/Button';
import { SpecialDialog } from 'vantu-ui/organisms/dialog/SpecialDialog';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import type { CelebrationDialogContent } from './useCelebration';

/** Of the window's height, what the dialog's border and padding leave to its content. */
const MOST_HEIGHT = 0.75;

interface CelebrationDialogProps {
  content: CelebrationDialogContent;
  /** Takes the celebration away. */
  onDone: () => void;
}

export function CelebrationDialog({ content, onDone }: CelebrationDialogProps) {
  const { title, body, icon, product = 'Brand', linkButton, testID } = content;
  const { colorTheme, layout } = useDesignTheme().celebrationDialogProps.dark;
  const maxHeight = useWindowDimensions().height * MOST_HEIGHT;
  // Taken away first, so that the handler may raise what comes next.
  const doneThen = (handler?: () => void) => () => {
    onDone();
    handler?.();
  };
  const [isBusy, setIsBusy] = useState(false);
  const text = useDialogText();
  const finish = doneThen(content.onMainButtonPress);
  const handleMainButtonPress = async () => {
    if (content.mainButtonTask) {
      setIsBusy(true);
      await content.mainButtonTask();
    }
    finish();
  };
  return (
    <SpecialDialog
      variant="celebration"
      onClosePress={doneThen(content.onClosePress)}
      closeAnalytics={['CelebratoryScreenClose']}
      paddingHorizontal={layout.paddingHorizontal}
      paddingVertical={layout.paddingVertical}
      testID={testID}
    >
      <ScrollView style={{ maxHeight }}>
        {/* An icon stands beside the close cross; a title is as wide as the dialog and begins below it. */}
        <Box gap={layout.boxGap} paddingTop={icon ? undefined : 'm'}>
          {icon ? (
            <Box alignItems="center">
              <VANTUIcon name={icon} size="huge" product={product} />
            </Box>
          ) : null}
          <Text
            variant={layout.titleVariant}
            color={colorTheme.textPrimaryColor}
            textAlign="center"
            accessibilityRole="header"
          >
            {title}
          </Text>
          {body ? (
            <Text
              {...text}
              variant="body-m-regular"
              color={colorTheme.textSecondaryColor}
              textAlign="center"
            >
              {body}
            </Text>
          ) : null}
          <Button
            color={colorTheme.buttonColor}
            loading={isBusy}
            onPress={handleMainButtonPress}
            analytics={content.mainButtonAnalytics}
            testID={`${testID}-main-button`}
          >
            {content.mainButton}
          </Button>
          {linkButton ? (
            <Button
              variant="tertiary"
              color={colorTheme.buttonColor}
              onPress={doneThen(content.onLinkButtonPress)}
              analytics={content.linkButtonAnalytics}
              testID={`${testID}-link-button`}
            >
              {linkButton}
            </Button>
          ) : null}
        </Box>
      </ScrollView>
    </SpecialDialog>
  );
}
