/*
 * Adds the texts of the tasks to the string table as soon as the module is loaded. Builders import
 * it for this effect alone and then look their texts up by key with `templateTs1`, so that import
 * is needed although it brings in no name.
 */
import { addStrings } from '@/core/strings/stringTable';

// A key renamed here must be renamed where it is looked up too. The number at the end of a direct
// deposit key pairs a header with its subheader; the biometrics texts are picked by platform.
addStrings({
  permanentCardTaskHeader: 'Get your permanent card',
  permanentCardTaskSubheader: 'Order it to replace your temporary one',

  directDepositTaskHeader1: 'Set up direct deposit',
  directDepositTaskSubheader1: 'Have your pay come straight here',
  directDepositTaskHeader2: 'Skip the trip on payday',
  directDepositTaskSubheader2: 'Set up direct deposit',
  directDepositTaskHeader3: 'Bring your paycheck to Tamlo',
  directDepositTaskSubheader3: 'All of it, or just a part',

  addPhoneCardTaskHeader: 'Add your phone number',
  addPhoneCardTaskSubheader: 'So we can reach you about your money',
  addEmailCardTaskHeader: 'Add your email address',
  addEmailCardTaskSubheader: 'So we can send you receipts and notices',

  savingsGoalTaskHeader: 'Save for something',
  savingsGoalTaskSubheader: 'Set your first savings goal',

  checkDepositTaskHeader: 'Deposit a check',
  checkDepositTaskSubheader: 'Take a photo of it, wherever you are',

  upgradeToBuilderCardTaskHeader: 'Build credit with your card',
  upgradeToBuilderCardTaskSubheader: 'See how the builder card works',

  activateBiometricsTaskHeaderIOS: 'Sign in with Face ID',
  activateBiometricsTaskSubheaderIOS: 'Turn it on in your settings',
  activateBiometricsTaskHeaderAndroid: 'Sign in with your fingerprint',
  activateBiometricsTaskSubheaderAndroid: 'Turn it on in your settings',
});
