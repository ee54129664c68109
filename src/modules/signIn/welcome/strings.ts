import { addStrings } from '@/core/strings/stringTable';

addStrings({
  welcomeHeader: 'Your money,\nplain and simple',
  welcomeSubheader: 'Spend, save and see where you stand.',
  welcomeJoin: 'Create an account',
  welcomeSignIn: 'Sign in',
});
