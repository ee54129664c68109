import type { ReactNode } from 'react';
import type { HeaderOptions } from './renderNavigationHeader';
import { CreditScoreTitle } from './titles/CreditScoreTitle';

type ScoreHeader = Pick<HeaderOptions, 'backgroundColor' | 'headerTitle'>;

const HEADERS: Record<string, ScoreHeader | undefined> = {
  CreditScoreOnboardingGenericErrorScreen: { backgroundColor: 'backgroundPrimary' },
  CreditScoreSetPasscodeScreen: {
    headerTitle: CreditScoreTitle,
    backgroundColor: 'backgroundSecondary',
  },
};
const OTHERS: ScoreHeader = { headerTitle: CreditScoreTitle, backgroundColor: 'backgroundPrimary' };

/** Hands a screen's share of the credit score headers to the function that draws them. */
export const getCreditScoreNavigationHeaderOptions =
  (routeName: string) => (render: (header: ScoreHeader) => ReactNode) =>
    render(HEADERS[routeName] ?? OTHERS);
