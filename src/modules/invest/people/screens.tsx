import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { closeButtonHeaderWithCustomPress } from '@/core/header/closeButtonHeaders';
import type { StackScreens } from '@/core/navigation/makeStack';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { InvestNavigation, InvestRoutes } from '../routes';
import { InvestBeneficiaryPercentageScreen } from './InvestBeneficiaryPercentageScreen';
import { InvestLinkBeneficiaryScreen } from './InvestLinkBeneficiaryScreen';
import { InvestLinkTrustedContactScreen } from './InvestLinkTrustedContactScreen';
import { InvestPeopleScreen } from './InvestPeopleScreen';
import './strings';

/** Closing leaves all of these pages at once. */
const page =
  (title: string, ...analytics: AnalyticsPair) =>
  ({ navigation }: { navigation: unknown }) => ({
    title,
    header: closeButtonHeaderWithCustomPress({
      showHeaderLeft: true,
      onPress: () => (navigation as InvestNavigation).popTo('InvestLanding'),
      analytics,
    }),
  });

export const peopleScreens = {
  InvestBeneficiariesAndTrustedContact: {
    screen: InvestPeopleScreen,
    options: page(
      templateTs1('investBeneficiariesTrustedContactTitle'),
      'BeneficiariesTrustedExitButton',
    ),
  },
  InvestBeneficiaryPercentage: {
    screen: InvestBeneficiaryPercentageScreen,
    options: page(templateTs1('investBeneficiariesTitle'), 'BeneficiaryPercentageExitButton'),
  },
  InvestLinkBeneficiaryScreen: {
    screen: InvestLinkBeneficiaryScreen,
    options: page(templateTs1('investBeneficiariesTitle'), 'LinkBeneficiaryExitButton'),
  },
  InvestLinkTrustedContactScreen: {
    screen: InvestLinkTrustedContactScreen,
    options: { title: templateTs1('investTrustedContactTitle') },
  },
} satisfies Partial<StackScreens<InvestRoutes>>;
