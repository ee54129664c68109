import { addStrings } from '@/core/strings/stringTable';

addStrings({
  createSaveGoalHeader: 'What are you saving for?',
  createSaveGoalSubheader: 'Give your goal a name. You can change it later.',
  savePocketGoalName: 'Name of your goal',
  createSavePocketEmptyErrorText: 'Enter a name.',
  createSavePocketDuplicateErrorText: 'You already use this name. Choose another one.',
  createSaveGoalIconHeader: 'Choose an icon and a color',
  savePocketGoalIconsLabel: 'Icons',
  savePocketGoalColorsLabel: 'Colors',
  createSavePocketButton: 'Create goal',
  savePocketGoalAmountHeader: 'How much do you want to save?',
  savePocketGoalAmountSubheader: 'We’ll show you how far ${name} has come.',
  savePocketGoalAmountLabel: 'Goal amount',
});
