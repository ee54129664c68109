/*
 * Shows a notice with an icon, a header and a line below it when banking features are restricted.
 * The availability hook supplies the flags, getCashControlV2BannerText turns them into words, and
 * this component draws the result or nothing.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { hasBankingFeaturesWithRestrictedStatus } from '@/domain/banking/availability/availabilityFlags';
import { useBankingFeaturesAvailability } from '@/domain/banking/availability/useBankingFeaturesAvailability';
import { getCashControlV2BannerText } from '../rules/outageTexts';

/** Says which features are out of use, if any. */
export function CashControlV2Banner({ testID }: { testID: string }) {
  const { flags, isMoneyMovementUIFeaturesBlocked } = useBankingFeaturesAvailability();
  // The text depends on three things: whether money movement as a whole is blocked, whether some
  // feature has a restricted status, and the flags themselves.
  const text = getCashControlV2BannerText(
    isMoneyMovementUIFeaturesBlocked,
    hasBankingFeaturesWithRestrictedStatus(flags),
    flags,
  );
  // No text means nothing to report. Returning null here also spares the menu an empty box, as the
  // menu renders the banner unconditionally.
  if (!text) return null;
  return (
    <Box
      flexDirection="row"
      gap="s"
      padding="m"
      borderRadius={16}
      backgroundColor="backgroundTertiary"
      testID={testID}
    >
      <VANTUIcon name="CardLostStolen" size="xl" color="contentPrimary" testID={`${testID}-icon`} />
      <Box flex={1} gap="tiny">
        <Text variant="title-s-bold" color="contentPrimary" testID={`${testID}-header`}>
          {text.header}
        </Text>
        <Text variant="title-xs-regular" color="contentSecondary" testID={`${testID}-subheader`}>
          {text.subHeader}
        </Text>
      </Box>
    </Box>
  );
}
