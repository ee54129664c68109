import { NavigationHeaderAction } from 'vantu-ui/organisms/header/NavigationHeaderAction';
import { baseNavigationHeaderOptions, screenOptions } from '@/core/header/navigationHeader';
import { ProductLogos } from '@/core/header/ProductLogos';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import './titles';

export const creditCardHomeScreenOptions = screenOptions({
  headerShown: true,
  header: baseNavigationHeaderOptions,
  headerTitle: () => (
    <ProductLogos.VantuCreditCard accessibilityRole="header" testID="credit-card-home-title" />
  ),
  headerRight: () => <ManageCardAction />,
});

/** Leads to the card itself: its numbers, its lock, its settings. */
function ManageCardAction() {
  const openCard = useOpenRoute('CreditCardSettingsStack', { screen: 'CreditCardDetails' });
  return (
    <NavigationHeaderAction
      icon="CardCard"
      accessibilityLabel={templateTs1('creditCardHomeManageCard')}
      onPress={openCard}
      analytics={['CreditCardHomeManageCard']}
      testID="credit-card-home-manage-card"
    />
  );
}
