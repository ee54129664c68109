import { screenOptions } from '@/core/header/navigationHeader';
import { renderL2ProductHeader } from '@/core/header/secondLevelHeaders';
import { DIALOG_PAGE } from '@/core/navigation/dialogPage';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import './titles';

const SavePocketDetails = lazyScreen(() =>
  import('./details/SavePocketDetailsScreen').then((module) => module.SavePocketDetailsScreen),
);
const AboutSplitApy = lazyScreen(() =>
  import('./details/AboutSplitApyScreen').then((module) => module.AboutSplitApyScreen),
);
const RoundUpsScreen = lazyScreen(() =>
  import('./roundUps/RoundUpsScreen').then((module) => module.RoundUpsScreen),
);
const SavePocketSettings = lazyScreen(() =>
  import('./settings/SavePocketSettingsScreen').then((module) => module.SavePocketSettingsScreen),
);
const RenameSavePocket = lazyScreen(() =>
  import('./changes/RenameUserCreatedSavePocketScreen').then(
    (module) => module.RenameUserCreatedSavePocketScreen,
  ),
);
const ChangeSavePocketIcon = lazyScreen(() =>
  import('./changes/ChangeSavePocketIconScreen').then(
    (module) => module.ChangeSavePocketIconScreen,
  ),
);
const SavePocketSetGoal = lazyScreen(() =>
  import('./changes/SavePocketSetGoalScreen').then((module) => module.SavePocketSetGoalScreen),
);
const DeleteSavePocket = lazyScreen(() =>
  import('./changes/DeleteUserCreatedSavePocketScreen').then(
    (module) => module.DeleteUserCreatedSavePocketScreen,
  ),
);
const DeletePocketDisclaimer = lazyScreen(() =>
  import('./changes/DeletePocketDisclaimerScreen').then(
    (module) => module.DeletePocketDisclaimerScreen,
  ),
);
const SavePocketExitModal = lazyScreen(() =>
  import('./SavePocketExitModal').then((module) => module.SavePocketExitModal),
);

/** One savings pocket, and what can be changed about it. */
export const pocketScreens = {
  SavePocketDetails: {
    screen: SavePocketDetails,
    options: screenOptions({ header: renderL2ProductHeader }),
    recordKey: 'pocketId',
  },
  AboutSplitApy: { screen: AboutSplitApy },
  RoundUpsScreen: {
    screen: RoundUpsScreen,
    options: () => screenOptions({ title: templateTs1('roundUps') }),
  },
  SavePocketSettings: {
    screen: SavePocketSettings,
    options: () => screenOptions({ title: templateTs1('savePocketSettingsTitle') }),
  },
  RenameSavePocket: { screen: RenameSavePocket },
  ChangeSavePocketIcon: { screen: ChangeSavePocketIcon },
  SavePocketSetGoal: { screen: SavePocketSetGoal },
  DeleteSavePocket: { screen: DeleteSavePocket },
  DeletePocketDisclaimer: { screen: DeletePocketDisclaimer },
  SavePocketExitModal: {
    screen: SavePocketExitModal,
    options: DIALOG_PAGE,
  },
};
