import { NavigationHeaderAction } from 'vantu-ui/organisms/header/NavigationHeaderAction';
import { baseNavigationHeaderOptions, screenOptions } from '@/core/header/navigationHeader';
import { CreditBuilderTitle } from '@/core/header/productTitles';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useDefaultCreditBuilderPocket } from '@/domain/creditBuilder/creditBuilderSelectors';
import '@/modules/creditBuilder/titles';

export const creditBuilderScreenOptions = screenOptions({
  headerShown: true,
  header: baseNavigationHeaderOptions,
  headerTitle: () => <CreditBuilderTitle />,
  headerRight: () => <SettingsAction />,
});

/** Leads to how the account is paid and where its savings go, for whoever has one. */
function SettingsAction() {
  const pocketId = useDefaultCreditBuilderPocket().pocket?.pocket_id ?? '';
  const openSettings = useOpenRoute('CreditBuilderDetail', {
    screen: 'CreditBuilderSettings',
    params: { pocketId },
  });
  if (!pocketId) return null;
  return (
    <NavigationHeaderAction
      icon="GenericSettings"
      accessibilityLabel={templateTs1('creditBuilderSettingsAction')}
      onPress={openSettings}
      analytics={['CreditBuilderSettings']}
      testID="credit-builder-settings-action"
    />
  );
}
