/*
 * Groups the late-payment notice and its explanation into one modal stack with a shared close
 * button. Pressing that button records the current alert as seen and then leaves, so both pages
 * behave alike when closed.
 */
import { closeButtonHeaderWithCustomPress } from '@/core/header/closeButtonHeaders';
import { leaveScreen } from '@/core/header/leaveScreen';
import type { HeaderRendererProps } from '@/core/header/navigationHeader';
import { makeStack } from '@/core/navigation/makeStack';
import { templateTs1 } from '@/core/strings/templateTs1';
import { DelinquentLoanLearnMore } from './DelinquentLoanLearnMore';
import { DelinquentLoanTakeoverScreen } from './DelinquentLoanTakeoverScreen';
import type { DelinquentLoanScreens } from './routes';
import { useDelinquentLoanAlertSeen } from './useDelinquentLoanAlert';
import './strings';

/** Who closes the news has read it. Whoever leaves in another way is told again next time. */
function TakeoverHeader(props: HeaderRendererProps) {
  // Called without a loan id, so it marks whichever loan is the most overdue at that time.
  const markAsSeen = useDelinquentLoanAlertSeen();
  const onPress = () => {
    // The write is started before leaving but not awaited, so slow storage does not hold the
    // customer on the page.
    void markAsSeen();
    leaveScreen(props.navigation, 'go-back');
  };
  return closeButtonHeaderWithCustomPress({ onPress })(props);
}

export const DelinquentLoanStack = makeStack<DelinquentLoanScreens>(
  { DelinquentLoanTakeoverScreen, DelinquentLoanLearnMore },
  {
    screenOptions: {
      presentation: 'containedModal',
      headerTitle: templateTs1('loans'),
      // Rendered as an element, because TakeoverHeader calls a hook and needs to be a component of
      // its own.
      header: (props) => <TakeoverHeader {...props} />,
    },
  },
);
