import { Box } from 'vantu-ui/atoms/Box';
import { FasterImage } from 'vantu-ui/atoms/FasterImage';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { useCardDimensions } from 'vantu-ui/molecules/paymentCards/useCardDimensions';
import { getTrueTime } from '@/core/time/backEndTime';

type PointsPromoTileProps = {
  eyebrow?: string;
  /** Without one there is nothing to show. */
  title?: string;
  subtitle?: string;
  logoUrl?: string;
  /** ISO date-time, after which there is nothing to show. */
  expirationDate?: string;
  onPress?: () => void;
  testID: string;
};

const LOGO = { width: 40, height: 40 };

/** Points that a customer can still earn. */
export function PointsPromoTile(props: PointsPromoTileProps) {
  const { eyebrow, title, subtitle, logoUrl, expirationDate, onPress, testID } = props;
  const { width } = useCardDimensions();
  if (!title || (expirationDate && getTrueTime() > Date.parse(expirationDate))) return null;
  return (
    <Card
      variant="flat"
      width={width}
      padding="m"
      marginBottom="m"
      borderWidth={1}
      borderColor="borderSecondary"
      onPress={onPress}
      analytics={['PointsWelcomeBonusCard']}
      testID={testID}
    >
      <Box flexDirection="row" alignItems="center" gap="s">
        {logoUrl ? (
          <Box {...LOGO} borderRadius={8} backgroundColor="translucent" overflow="hidden">
            <FasterImage source={{ url: logoUrl }} style={LOGO} />
          </Box>
        ) : null}
        <Box flex={1}>
          {eyebrow ? (
            <Text variant="title-xs-regular" color="contentTertiary" testID={`${testID}-eyebrow`}>
              {eyebrow.toUpperCase()}
            </Text>
          ) : null}
          <Text variant="title-l-bold" testID={`${testID}-title`}>
            {title}
          </Text>
          {subtitle ? (
            <Text variant="title-xs-regular" color="contentSecondary" testID={`${testID}-subtitle`}>
              {subtitle}
            </Text>
          ) : null}
        </Box>
        {onPress ? (
          <VANTUIcon
            name="UtilityCellChevronRight"
            size="xs"
            color="gray300"
            testID={`${testID}-chevron`}
          />
        ) : null}
      </Box>
    </Card>
  );
}
