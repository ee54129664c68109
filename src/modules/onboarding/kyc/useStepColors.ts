import {
  useGetProduct,
  useGetProductColorsByProductIntent,
} from '@/domain/onboarding/onboardingProducts';

/** The colours of the product that the application is for. */
export const useStepColors = () => useGetProductColorsByProductIntent(useGetProduct().product);
