import { endOfDay } from 'date-fns/endOfDay';
import type { ReactNode } from 'react';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Box } from 'vantu-ui/atoms/Box';
import { FasterImage } from 'vantu-ui/atoms/FasterImage';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Button } from 'vantu-ui/molecules/button/Button';
import { CardPressableBox } from 'vantu-ui/molecules/cards/CardPressableBox';
import { Tag } from 'vantu-ui/molecules/Tag';
import type { ButtonColor } from 'vantu-ui/theme/buttons/buttonColors';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { CountdownTimer } from '@/components/discover/featured/CountdownTimer';
import { readDate } from '@/core/dates/readDate';
import { useTimeLeft } from '@/core/hooks/useTimeLeft';
import { templateTs1 } from '@/core/strings/templateTs1';
import { DAY_IN_MS } from '@/core/time/timeConstants';
import '../strings';
import { ActivatedBoostedButton, ActivatedButton } from './ActivatedButton';
import { RewardsMerchantIcon } from './RewardsMerchantIcon';

type OfferTileProps = {
  offerLogo?: string;
  offerTitle: string;
  offerDetails: ReactNode;
  offerNote?: string;
  /** Where the customer has to shop for it. */
  offerPlace?: string;
  /** A picture above all else. */
  offerBanner?: string;
  pill?: string;
  /** Its last day or moment, where the tile is to tell how long it still takes. */
  countdownTo?: string;
  width: number;
  height: number;
  backgroundColor?: ColorKey;
  /** Absent where there is nothing to do but to read more. */
  buttonText?: string;
  buttonHidden?: boolean;
  buttonColor?: ButtonColor;
  loading?: boolean;
  disabled?: boolean;
  onButtonPress?: () => void;
  /** Absent where there is no more to read. */
  onPress?: () => void;
  /** Absent where there is nothing to switch. */
  isActive?: boolean;
  isBoosted?: boolean;
  locked?: boolean;
  analytics: AnalyticsPair;
  buttonAnalytics?: AnalyticsPair;
  testID: string;
};

const BANNER_HEIGHT = 72;

/** One offer in a row of them. */
export function OfferTile(props: OfferTileProps) {
  const {
    offerTitle,
    onPress,
    analytics,
    isActive,
    locked = false,
    testID,
    offerBanner,
    pill,
    countdownTo,
    width,
    height,
    backgroundColor,
    offerLogo,
    offerDetails,
    offerPlace,
    offerNote,
    buttonText,
    buttonHidden,
  } = props;
  const { borderRadius } = useDesignTheme().cardVariants.defaults;
  const tags =
    pill || countdownTo ? (
      <Box flexDirection="row" gap="xs">
        {pill ? (
          <Box flexShrink={1}>
            <Tag
              label={pill}
              color="productPointsDark"
              textColor="productPointsExtraLight"
              testID={`${testID}-pill`}
            />
          </Box>
        ) : null}
        {countdownTo ? <TimeLeft end={countdownTo} testID={`${testID}-countdown`} /> : null}
      </Box>
    ) : null;
  return (
    <CardPressableBox
      // Its controls are the title and the button; a press beside them does the same as the title.
      accessible={false}
      animation="scale"
      width={width}
      minHeight={height}
      borderRadius={borderRadius}
      borderWidth={1}
      borderColor={isActive ? 'productPointsPrimary' : 'borderTertiary'}
      backgroundColor={backgroundColor ?? 'backgroundSecondary'}
      overflow="hidden"
      onPress={onPress}
      analytics={analytics}
      testID={testID}
    >
      {offerBanner ? (
        <>
          <FasterImage
            source={{ url: offerBanner }}
            style={{ width, height: BANNER_HEIGHT }}
            testID={`${testID}-banner`}
          />
          <Box position="absolute" top={BANNER_HEIGHT - 36} left={16} right={16}>
            {tags}
          </Box>
        </>
      ) : null}
      <Box flex={1} padding="m" justifyContent="space-between">
        <Box opacity={locked ? 0.6 : 1} gap="s">
          {offerBanner ? null : tags}
          <PressableContainer
            flexDirection="row"
            alignItems="center"
            gap="s"
            onPress={onPress}
            analytics={analytics}
            testID={`${testID}-title`}
          >
            <RewardsMerchantIcon merchant={offerTitle} merchantLogo={offerLogo} />
            <Box flex={1}>
              <Text variant="title-s-medium" numberOfLines={2}>
                {offerTitle}
              </Text>
            </Box>
            {locked ? (
              <VANTUIcon name="GenericShieldLock" size="m" color="contentSecondary" />
            ) : null}
            {isActive ? (
              <VANTUIcon name="GenericCheckCircle" size="l" color="productPointsPrimary" />
            ) : null}
          </PressableContainer>
          <Text variant="title-m-bold" numberOfLines={2}>
            {offerDetails}
          </Text>
        </Box>
        <Box flexDirection="row" alignItems="center" gap="s" marginTop="s">
          <Box flex={1}>
            <Text variant="title-xs-regular" color="contentSecondary" numberOfLines={3}>
              {[offerPlace, offerNote].filter(Boolean).join('\n')}
            </Text>
          </Box>
          {buttonText && !buttonHidden ? <TileButton {...props} /> : null}
        </Box>
      </Box>
    </CardPressableBox>
  );
}

function TileButton(props: OfferTileProps) {
  const { buttonText, isActive, isBoosted } = props;
  const button = {
    loading: props.loading,
    disabled: props.disabled,
    onPress: props.onButtonPress,
    accessibilityLabel: `${buttonText}, ${props.offerTitle}`,
    analytics: props.buttonAnalytics,
    testID: `${props.testID}-button`,
    children: buttonText,
  };
  if (isActive === undefined) return <Button size="small" color={props.buttonColor} {...button} />;
  const Switch = isBoosted ? ActivatedBoostedButton : ActivatedButton;
  return <Switch isActivated={isActive} {...button} />;
}

/** In days, and in its last hours by the second. */
function TimeLeft({ end, testID }: { end: string; testID: string }) {
  const isDay = end.length === 'yyyy-MM-dd'.length;
  const moment = isDay ? endOfDay(readDate(end)) : readDate(end);
  const days = Math.floor(useTimeLeft(moment) / DAY_IN_MS);
  return days >= 2 ? (
    <Tag
      label={templateTs1('rewardsOfferDaysLeft', { days: String(days) })}
      textVariant="title-xs-medium"
      textColor="contentPrimary"
      color="backgroundTertiary"
      testID={testID}
    />
  ) : (
    <CountdownTimer
      expirationDate={moment}
      timerPrefix={templateTs1('rewardsOfferEndsIn')}
      testID={testID}
    />
  );
}
