import type { ImageSourcePropType } from 'react-native';
import { type AnalyticsPair, useDismissTrack } from '../../analytics/AnalyticsContext';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { ThemedImage } from '../../atoms/ThemedImage';
import { VANTUIcon } from '../../atoms/VANTUIcon';
import { useIsEnlarged } from '../../hooks/useIsEnlarged';
import type { IconName } from '../../icons/icons';
import { getKitString } from '../../text/getKitString';
import type { ColorKey } from '../../theme/colors';
import { getProductButtonColor } from '../../theme/getProductColor';
import type { ProductName } from '../../theme/productNames';
import type { SpacingKey } from '../../theme/spacing';
import { Button } from '../button/Button';
import { IconButton } from '../button/IconButton';
import { Card } from './Card';

interface BulletinProps {
  header: string;
  subheader?: string;
  headerColor?: ColorKey;
  subheaderColor?: ColorKey;
  backgroundColor?: ColorKey;
  icon?: IconName;
  /** Stands in place of the icon. */
  image?: ImageSourcePropType;
  product?: ProductName;
  buttonText?: string;
  onPress?: () => void;
  /** Shows a cross. */
  onClose?: () => void;
  marginBottom?: SpacingKey;
  analytics?: AnalyticsPair;
  testID?: string;
}

const NO_ANALYTICS: AnalyticsPair = [''];

/** Tells customers of something that concerns them, and what they can do about it. */
export function Bulletin(props: BulletinProps) {
  const {
    header,
    subheader,
    product,
    buttonText,
    onPress,
    onClose,
    testID,
    analytics,
    backgroundColor,
    marginBottom,
    headerColor,
    subheaderColor,
  } = props;
  // On an enlarged page its words need all the room.
  const { icon, image } = useIsEnlarged() ? {} : props;
  const trackDismissal = useDismissTrack(analytics ?? NO_ANALYTICS);
  const close = () => {
    trackDismissal();
    onClose?.();
  };
  return (
    <Card
      variant="flat"
      backgroundColor={backgroundColor ?? 'backgroundTertiary'}
      paddingHorizontal="m"
      paddingVertical="m"
      marginBottom={marginBottom ?? 'm'}
      testID={testID}
    >
      <Box flexDirection="row" gap="s">
        {image ? <ThemedImage source={image} width={48} height={48} resizeMode="contain" /> : null}
        {icon && !image ? <VANTUIcon name={icon} size="xl" color="contentPrimary" /> : null}
        <Box flex={1} gap="tiny">
          <Text
            variant="title-s-bold"
            color={headerColor ?? 'contentPrimary'}
            accessibilityRole="header"
            testID={`${testID}-header`}
          >
            {header}
          </Text>
          {subheader ? (
            <Text
              variant="body-s-regular"
              color={subheaderColor ?? 'contentSecondary'}
              testID={`${testID}-subheader`}
            >
              {subheader}
            </Text>
          ) : null}
          {buttonText ? (
            <Box alignItems="flex-start" marginTop="xs">
              <Button
                size="small"
                color={product ? getProductButtonColor(product) : 'productBrand'}
                onPress={onPress}
                analytics={analytics}
                testID={`${testID}-button`}
              >
                {buttonText}
              </Button>
            </Box>
          ) : null}
        </Box>
        {onClose ? (
          <IconButton
            icon="GenericClose"
            iconSize="l"
            iconColor="contentSecondary"
            hitSlop={10}
            accessibilityLabel={`${getKitString('close')}, ${header}`}
            onPress={close}
            testID={`${testID}-close`}
          />
        ) : null}
      </Box>
    </Card>
  );
}
