/*
 * Maps the route names of the savings pocket pages to lazily loaded screens and their header
 * options. Other code navigates by the keys of pocketScreens, such as SavePocketSettings or
 * AboutSplitApy, so renaming a key means changing those calls too.
 */
import { screenOptions } from '@/core/header/navigationHeader';
import { renderL2ProductHeader } from '@/core/header/secondLevelHeaders';
import { DIALOG_PAGE } from '@/core/navigation/dialogPage';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import './titles';

/**
 * The second argument is the name under which the module exports the screen, so the two have to
 * change together; as a string, it is easily missed when the component is renamed.
 */
const SavePocketDetails = lazyScreen(
  () => import('./details/SavePocketDetailsScreen'),
  'SavePocketDetailsScreen',
);
const AboutSplitApy = lazyScreen(
  () => import('./details/AboutSplitApyScreen'),
  'AboutSplitApyScreen',
);
const RoundUpsScreen = lazyScreen(() => import('./roundUps/RoundUpsScreen'), 'RoundUpsScreen');
const SavePocketSettings = lazyScreen(
  () => import('./settings/SavePocketSettingsScreen'),
  'SavePocketSettingsScreen',
);
/**
 * The route name is shorter than the component's: navigation uses the key RenameSavePocket, and
 * the longer name only finds the export.
 */
const RenameSavePocket = lazyScreen(
  () => import('./changes/RenameUserCreatedSavePocketScreen'),
  'RenameUserCreatedSavePocketScreen',
);
const ChangeSavePocketIcon = lazyScreen(
  () => import('./changes/ChangeSavePocketIconScreen'),
  'ChangeSavePocketIconScreen',
);
const SavePocketSetGoal = lazyScreen(
  () => import('./changes/SavePocketSetGoalScreen'),
  'SavePocketSetGoalScreen',
);
const DeleteSavePocket = lazyScreen(
  () => import('./changes/DeleteUserCreatedSavePocketScreen'),
  'DeleteUserCreatedSavePocketScreen',
);
const DeletePocketDisclaimer = lazyScreen(
  () => import('./changes/DeletePocketDisclaimerScreen'),
  'DeletePocketDisclaimerScreen',
);
const SavePocketExitModal = lazyScreen(
  () => import('./SavePocketExitModal'),
  'SavePocketExitModal',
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
    // A function, so the title is looked up when the options are asked for and not when this
    // module loads.
    options: () => screenOptions({ title: templateTs1('roundUps') }),
  },
  SavePocketSettings: {
    screen: SavePocketSettings,
    // The same string labels the button on the details page that leads here.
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
