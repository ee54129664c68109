import type { ImageSourcePropType } from 'react-native';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { ThemedImage } from 'vantu-ui/atoms/ThemedImage';
import { useHapticLightPressHandler } from 'vantu-ui/haptics/hapticHooks';
import { useIsEnlarged } from 'vantu-ui/hooks/useIsEnlarged';
import { Button } from 'vantu-ui/molecules/button/Button';
import { IconButton } from 'vantu-ui/molecules/button/IconButton';
import { Card } from 'vantu-ui/molecules/cards/Card';
import type { ButtonColor, ButtonVariant } from 'vantu-ui/theme/buttons/buttonColors';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { useProductColor } from 'vantu-ui/theme/getProductColor';
import type { GradientKey } from 'vantu-ui/theme/gradients';
import type { ProductName } from 'vantu-ui/theme/productNames';
import type { SpacingKey } from 'vantu-ui/theme/spacing';
import { templateTs1 } from '@/core/strings/templateTs1';

interface MarketingBulletinProps {
  header?: string;
  headerColor?: ColorKey;
  subheader?: string;
  subheaderColor?: ColorKey;
  backgroundColor?: ColorKey;
  gradient?: GradientKey;
  /** Chooses the colours that aren't given. */
  product?: ProductName;
  imageSource?: ImageSourcePropType;
  buttonText?: string;
  buttonColor?: ButtonColor;
  buttonVariant?: ButtonVariant;
  onPress?: () => void;
  hapticFeedback?: boolean;
  /** Shows a cross. */
  onClose?: () => void;
  iconColor?: ColorKey;
  marginBottom?: SpacingKey;
  analytics?: AnalyticsPair;
  testID?: string;
}

const IMAGE_SIZE = 120;

/** Advertises something of ours, in the colours of its product. */
export function MarketingBulletin(props: MarketingBulletinProps) {
  const { product = 'Brand', buttonText, onPress, onClose, analytics, testID } = props;
  // On an enlarged page its words need all the room.
  const imageSource = useIsEnlarged() ? undefined : props.imageSource;
  const { bulletinGradientKey } = useProductColor({ product, variant: 'Primary' });
  const feelAndPress = useHapticLightPressHandler(props.hapticFeedback ?? true, onPress);
  const press = onPress && feelAndPress;
  return (
    <Box marginBottom={props.marginBottom ?? 'm'}>
      <Card
        variant="flat"
        backgroundColor={props.backgroundColor ?? 'backgroundTertiary'}
        gradient={props.gradient || bulletinGradientKey}
        gradientAngle={0}
        paddingHorizontal="m"
        paddingVertical="m"
        marginBottom="none"
        onPress={press}
        // With a button on it, the card is only a larger place to press.
        accessible={Boolean(onPress) && !buttonText}
        analytics={analytics}
        testID={testID}
      >
        <Box flexDirection="row" alignItems="center" gap="s">
          <Box flex={1} gap="tiny" paddingEnd={onClose && !imageSource ? 'huge' : 'none'}>
            <MarketingBulletinTexts {...props} />
            {buttonText ? (
              <Box alignItems="flex-start" marginTop="xs">
                <Button
                  size="small"
                  variant={props.buttonVariant ?? 'banner'}
                  color={props.buttonColor || `product${product}`}
                  onPress={press}
                  analytics={analytics}
                  testID={`${testID}-button`}
                >
                  {buttonText}
                </Button>
              </Box>
            ) : null}
          </Box>
          {imageSource ? (
            <ThemedImage
              source={imageSource}
              width={IMAGE_SIZE}
              height={IMAGE_SIZE}
              resizeMode="contain"
              marginEnd={onClose ? 'l' : 'none'}
            />
          ) : null}
        </Box>
      </Card>
      {onClose ? (
        // Beside the card, not in it: a control can't hold another.
        <Box position="absolute" top={8} right={8}>
          <IconButton
            icon="GenericClose"
            iconSize="l"
            iconColor={props.iconColor ?? 'accentA2XDark'}
            hitSlop={10}
            accessibilityLabel={[templateTs1('close'), props.header ?? props.subheader]
              .filter(Boolean)
              .join(', ')}
            onPress={onClose}
            testID={`${testID}-close-icon`}
          />
        </Box>
      ) : null}
    </Box>
  );
}

function MarketingBulletinTexts(props: MarketingBulletinProps) {
  const { header, subheader, headerColor, subheaderColor, testID } = props;
  return (
    <>
      {header ? (
        <Text
          variant="title-l-bold"
          numberOfLines={2}
          color={headerColor ?? 'contentPrimaryDark'}
          testID={`${testID}-header`}
        >
          {header}
        </Text>
      ) : null}
      {subheader ? (
        <Text
          variant="title-xs-medium"
          numberOfLines={4}
          color={subheaderColor ?? 'contentPrimaryDark'}
          testID={`${testID}-subheader`}
        >
          {subheader}
        </Text>
      ) : null}
    </>
  );
}
