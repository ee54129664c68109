import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import type { IconName } from 'vantu-ui/icons/icons';

export interface OffersInfoStep {
  icon: IconName;
  title: string;
  subTitle?: string;
}

export const WalletOffersInfoStepCard = ({ icon, title, subTitle }: OffersInfoStep) => (
  <Box alignItems="center" gap="xs">
    <VANTUIcon
      name={icon}
      size="xxl"
      color="productPointsPrimary"
      testID={`wallet-offers-info-interstitial-step-${icon}-step-card-icon`}
    />
    <Text variant="title-m-bold-corvel" textAlign="center">
      {title}
    </Text>
    {subTitle ? (
      <Text variant="title-s-medium" color="contentTertiary" textAlign="center">
        {subTitle}
      </Text>
    ) : null}
  </Box>
);
