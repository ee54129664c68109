/*
 * Draws a short line with an inline link that opens the sync page in the money moving flow. Two
 * selectors shape the target: one picks which of two modals opens, the other travels along as a
 * parameter that the modal hands to its buttons.
 */
import { useNavigation } from '@react-navigation/native';
import { AnimatedBox } from 'vantu-ui/atoms/AnimatedBox';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text } from 'vantu-ui/atoms/Text';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  selectFeatureShowBankingVantuToVantuExperimentalFlow,
  selectUserEnabledAndOnboardingIncompleteForVantuToVantuExternalSend,
} from '@/domain/bankingUser/bankingFeatureSelectors';
import { isWeb } from '@/platform/os';
import './strings';

/** The line below the list of people that offers to sync the phone's contacts. */
export function SyncContactsTask() {
  const navigation = useNavigation();
  const isExperimental = useAppSelector(selectFeatureShowBankingVantuToVantuExperimentalFlow);
  const completeExternalSendOnboarding = useAppSelector(
    selectUserEnabledAndOnboardingIncompleteForVantuToVantuExternalSend,
  );
  // Stands after the hooks, because React needs the same hooks in the same order on every render.
  if (isWeb()) return null;
  // Both modals take the same parameters; V2 differs only in showing a picture of its own.
  const open = () =>
    navigation.navigate('MoveMoney', {
      screen: isExperimental ? 'VantuToVantuSyncContactsModalV2' : 'VantuToVantuSyncContactsModal',
      params: { completeExternalSendOnboarding },
    });
  return (
    <AnimatedBox disabledExiting>
      <Text variant="title-xs-regular" color="contentTertiary">
        {templateTs1('userContactSyncContactsSubheaderPreSync')}
        {templateTs1('space')}
        <InlineLink
          color="contentLink"
          weight="medium"
          onPress={open}
          analytics={['SyncContactsTaskButton']}
          testID="sync-contacts-task-button"
        >
          {templateTs1('vantutoVantuSyncContactsInlineLink')}
        </InlineLink>
      </Text>
    </AnimatedBox>
  );
}
