import type { ReactNode } from 'react';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Box } from 'vantu-ui/atoms/Box';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Button } from 'vantu-ui/molecules/button/Button';
import { CardPressableBox } from 'vantu-ui/molecules/cards/CardPressableBox';
import type { ButtonColor } from 'vantu-ui/theme/buttons/buttonColors';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { RewardsMerchantIcon } from './RewardsMerchantIcon';

type OfferTileProps = {
  offerLogo: string;
  offerTitle: string;
  offerDetails: ReactNode;
  offerNote?: string;
  width: number;
  height: number;
  /** Absent where there is nothing to do but to read more. */
  buttonText?: string;
  buttonColor?: ButtonColor;
  loading?: boolean;
  onButtonPress?: () => void;
  onPress: () => void;
  isActive?: boolean;
  locked?: boolean;
  analytics: AnalyticsPair;
  buttonAnalytics?: AnalyticsPair;
  testID: string;
};

/** One offer in a row of them. */
export function OfferTile(props: OfferTileProps) {
  const { offerTitle, onPress, analytics, isActive = false, locked = false, testID } = props;
  const { borderRadius } = useDesignTheme().cardVariants.defaults;
  return (
    <CardPressableBox
      // Its controls are the title and the button; a press beside them does the same as the title.
      accessible={false}
      animation="scale"
      width={props.width}
      minHeight={props.height}
      borderRadius={borderRadius}
      borderWidth={1}
      borderColor={isActive ? 'productPointsPrimary' : 'borderTertiary'}
      backgroundColor="backgroundSecondary"
      padding="m"
      justifyContent="space-between"
      onPress={onPress}
      analytics={analytics}
      testID={testID}
    >
      <Box opacity={locked ? 0.6 : 1} gap="s">
        <PressableContainer
          flexDirection="row"
          alignItems="center"
          gap="s"
          onPress={onPress}
          analytics={analytics}
          testID={`${testID}-title`}
        >
          <RewardsMerchantIcon merchant={offerTitle} merchantLogo={props.offerLogo} />
          <Box flex={1}>
            <Text variant="title-s-medium" numberOfLines={2}>
              {offerTitle}
            </Text>
          </Box>
          {locked ? <VANTUIcon name="GenericShieldLock" size="m" color="contentSecondary" /> : null}
          {isActive ? (
            <VANTUIcon name="GenericCheckCircle" size="l" color="productPointsPrimary" />
          ) : null}
        </PressableContainer>
        <Text variant="title-m-bold" numberOfLines={2}>
          {props.offerDetails}
        </Text>
      </Box>
      <Box flexDirection="row" alignItems="center" gap="s" marginTop="s">
        <Box flex={1}>
          <Text variant="title-xs-regular" color="contentSecondary" numberOfLines={2}>
            {props.offerNote}
          </Text>
        </Box>
        {props.buttonText ? (
          <Button
            size="small"
            color={props.buttonColor}
            loading={props.loading}
            onPress={props.onButtonPress}
            accessibilityLabel={`${props.buttonText}, ${offerTitle}`}
            analytics={props.buttonAnalytics}
            testID={`${testID}-button`}
          >
            {props.buttonText}
          </Button>
        ) : null}
      </Box>
    </CardPressableBox>
  );
}
