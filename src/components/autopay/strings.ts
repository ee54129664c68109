import { addStrings } from '@/core/strings/stringTable';

addStrings({
  autopayTitle: 'Autopay',
  autopayIsOn: 'on',
  autopayIsOff: 'off',
  autopayOffText: 'Turn it on to never miss a due date',
  nextAutoPayTitle: 'Next automatic payment',
});
