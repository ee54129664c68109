import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { NavigationHeaderAction } from 'vantu-ui/organisms/header/NavigationHeaderAction';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useDefaultCreditBuilderPocket } from '@/domain/creditBuilder/creditBuilderSelectors';
import './strings';

/** Puts the way to the settings into the header. */
export function useSettingsAction() {
  const navigation = useNavigation();
  useLayoutEffect(() => {
    navigation.setOptions({ headerRight: () => <SettingsAction /> });
  }, [navigation]);
}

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
