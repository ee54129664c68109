const REPEATED = Array.from({ length: 10 }, (_, digit) => `${digit}`.repeat(4));
const RUNS = Array.from({ length: 7 }, (_, first) =>
  [0, 1, 2, 3].map((step) => first + step).join(''),
);
const backwards = (passcode: string) => passcode.split('').reverse().join('');
/** The middle column of a keypad, corners, pairs and other favourites. */
const FAVOURITES = ['2580', '1212', '1313', '1122', '6969', '1004', '2000', '1010', '0070'];

/** What someone who found the phone would try first. */
export const WEAK_PASSCODES = [...REPEATED, ...RUNS, ...RUNS.map(backwards), ...FAVOURITES];
