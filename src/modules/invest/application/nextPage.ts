import type {
  InvestApplication,
  InvestApplicationAnswers,
  RegulatoryStatus,
} from '@/domain/invest/endpoints';
import type { InvestNavigation } from '../routes';

const STEPS = [
  'RegulatoryScreen',
  'CompanyAndTicker',
  'FinanceScreen',
  'AccountAgreement',
] as const;

export type Step = (typeof STEPS)[number];

/** Whether the customer is asked for a company of their own. */
export const hasCompanyStep = ({ regulatory_status }: InvestApplicationAnswers) =>
  regulatory_status === 'SENIOR_EXEC_OR_SHAREHOLDER';

const stepsOf = (answers: InvestApplicationAnswers) =>
  STEPS.filter((step) => step !== 'CompanyAndTicker' || hasCompanyStep(answers));

/** Where an application is taken up again: at the last of these, with the others to go back to. */
export function stepsSoFar(application: InvestApplication): Step[] {
  const steps = stepsOf(application);
  return steps.slice(0, steps.indexOf(openStep(application)) + 1);
}

function openStep(application: InvestApplication): Step {
  const {
    regulatory_status,
    associated_stock_details,
    required_data = [],
    yearly_income,
    networth,
    employment_status,
  } = application;
  if (!regulatory_status) return 'RegulatoryScreen';
  const hasCompany = hasCompanyStep(application);
  if (hasCompany && !associated_stock_details) return 'CompanyAndTicker';
  if (required_data.length === 0) return 'AccountAgreement';
  if (!yearly_income || !networth || !employment_status) return 'FinanceScreen';
  return hasCompany ? 'CompanyAndTicker' : 'RegulatoryScreen';
}

export function stepAfter(step: Step, answers: InvestApplicationAnswers): Step {
  const steps = stepsOf(answers);
  return steps[steps.indexOf(step) + 1] ?? 'AccountAgreement';
}

/** What an application leads to once it was sent; nothing before that. */
export function pageAfterSubmission({ state }: InvestApplication) {
  if (state === 'DECLINED') return 'ApplicationDeclined';
  return state === 'PENDING' || state === 'APPROVED' ? 'ApplicationPending' : undefined;
}

export function toRegulatoryStatus(
  worksForBroker: boolean,
  ownsCompany: boolean,
): RegulatoryStatus {
  if (worksForBroker) return ownsCompany ? 'BOTH' : 'BROKERAGE_OR_FINRA_EMPLOYEE';
  return ownsCompany ? 'SENIOR_EXEC_OR_SHAREHOLDER' : 'NONE';
}

/** Leaves an application for the share that the customer came for. */
export function backToAsset(navigation: InvestNavigation, symbol: string) {
  // Without its pages, as the share's own may not lie below them.
  const { routes } = navigation.getState();
  if (routes.some(({ name }) => name === 'CrossSellInterstitial')) {
    navigation.popTo('CrossSellInterstitial');
  }
  navigation.popTo('AssetDetails', { symbol });
}
