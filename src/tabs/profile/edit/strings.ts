import { addStrings } from '@/core/strings/stringTable';

addStrings({
  changeUsernameTitle: 'Choose your username',
  changeUsernameSubtitle: 'Other customers use it to find and pay you.',
  changeUsernameThing: 'your username',
  username: 'Username',
  usernameMaxLengthError: 'Use 20 characters or fewer.',
  usernameTakenError: 'Someone else has this username. Choose another.',
  usernameUpdated: 'Your username is updated',

  changePasscodeEnterCurrent: 'Enter your current passcode',
  changePasscodeStepUpEnded: 'Enter your current passcode first, then this one again.',
  passcodeUpdated: 'Your passcode is updated',

  homeAddressUpdated: 'Your home address is updated',
  mailingAddressUpdated: 'Your mailing address is updated',
});
