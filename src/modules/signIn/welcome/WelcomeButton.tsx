import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Text } from 'vantu-ui/atoms/Text';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';

interface Props {
  text: string;
  analytics: AnalyticsPair;
  isPrimary?: boolean;
  onPress: () => void;
}

/** Looks like the kit's buttons, whose icons and loaders the first screen can do without. */
export function WelcomeButton({ text, analytics, isPrimary = false, onPress }: Props) {
  const { buttonBoxSize } = useDesignTheme();
  return (
    <PressableContainer
      {...buttonBoxSize.productBrand.primary.large}
      alignItems="center"
      justifyContent="center"
      backgroundColor={isPrimary ? 'productBrandPrimary' : 'translucent'}
      analytics={analytics}
      onPress={onPress}
    >
      <Text variant="title-s-bold" color={isPrimary ? 'backgroundPrimary' : 'productBrandLight'}>
        {text}
      </Text>
    </PressableContainer>
  );
}
