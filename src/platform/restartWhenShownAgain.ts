/** Only a browser puts the app aside and shows it again as it was. */
export function restartWhenShownAgain() {}

export function restartPage() {}
