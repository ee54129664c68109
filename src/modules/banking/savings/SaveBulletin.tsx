/*
 * Shows at most one bulletin card about saving and leads from it to the matching flow. The id from
 * useGetActiveSaveBulletinId picks both the texts and the handler for the button. Closing the card
 * stores a marker for the user; that hook reads the same key and then leaves the bulletin out.
 */
import { useNavigation } from '@react-navigation/native';
import { Bulletin } from 'vantu-ui/molecules/cards/Bulletin';
import { BOOLEAN_ASYNC_STORAGE_TRUE, setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { SAVE_BULLETINS, useGetActiveSaveBulletinId } from './useGetActiveSaveBulletinId';
import { useOpenNewGoal } from './useOpenNewGoal';
import '../strings';

/** Suggests a next step to those who save, one at a time. */
export function SaveBulletin({ testID }: { testID: string }) {
  const userId = useAppSelector(selectUserId);
  const id = useGetActiveSaveBulletinId();
  const { navigate } = useNavigation();
  const openNewGoal = useOpenNewGoal();
  // Must stay below the hooks, since React needs the same hooks to run on each render.
  if (!id) return null;
  const { dismissedMarker, icon, header, body, button } = SAVE_BULLETINS[id];
  // Has an entry for each id that the hook can return, as onPress takes its handler straight from
  // here.
  const open = {
    'direct-deposit': () => navigate('MoveMoney', { screen: 'DirectDeposit' }),
    'savings-goal': openNewGoal,
    'pay-autosave': () => navigate('PaycheckAutosave', { screen: 'PaycheckAutosaveLanding' }),
  };
  return (
    <Bulletin
      icon={icon}
      header={templateTs1(header) ?? ''}
      subheader={templateTs1(body)}
      buttonText={templateTs1(button)}
      product="Savings"
      onPress={open[id]}
      onClose={() =>
        void setItemInAsyncStorage(`${userId}:${dismissedMarker}`, BOOLEAN_ASYNC_STORAGE_TRUE)
      }
      analytics={['SaveBulletin', { Bulletin: id }]}
      testID={testID}
    />
  );
}
