/** Stands over the steps of the application. */
export { HeaderTitle as HeaderTitleWithProgressIndicator } from '@/components/onboarding/banking/headerTitles';
