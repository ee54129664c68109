import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';

/** What the forms that ask for a proof have in common. */
export interface VerificationFormProps<Values> {
  headerText: string;
  subHeaderText?: string;
  buttonText: string;
  buttonAnalytics: AnalyticsPair;
  onSubmit: (values: Values) => Promise<void>;
  isLoading?: boolean;
  isDisabled?: boolean;
  /** Why the last answer was refused. */
  apiErrorText?: string;
  resetApiErrorText?: () => void;
  testID?: string;
}
