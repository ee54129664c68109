import { AnimatedBox } from 'vantu-ui/atoms/AnimatedBox';
import { useThemedWindowDimensions } from 'vantu-ui/hooks/useThemedWindowDimensions';
import { Carousel } from 'vantu-ui/molecules/carousel/Carousel';
import { TASK_HEIGHT, Task } from 'vantu-ui/molecules/Task';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  selectAllAutoPayDisabledNotPastMaturityPosLoanPockets,
  selectAllPosLoanPockets,
} from '@/domain/loans/loanPocketSelectors';
import { useLoans } from './useLoans';
import { useLoanTargets } from './useLoanTargets';
import './strings';

/** Offers to let the loans pay themselves. */
export function LoansTaskCarousel() {
  const { spacing } = useDesignTheme();
  const width = useThemedWindowDimensions().width - 2 * spacing.gutter;
  const tasks = useLoanAutopayTasks();
  if (tasks.length === 0) return null;
  return (
    // From edge to edge of the page, so that the next task peeks in while the strip moves.
    <AnimatedBox marginBottom="m" style={{ marginHorizontal: -spacing.gutter }}>
      <Carousel
        data={tasks}
        itemWidth={width}
        gap="gutter"
        paddingHorizontal="gutter"
        height={TASK_HEIGHT}
        includePagination={false}
        renderItem={({ item }) => (
          <Task
            key={item.key}
            header={item.header}
            subHeader={item.subheader}
            onPress={item.onPress}
            analytics={item.analytics}
            product="Loans"
            width={width}
            testID={item.testID}
          />
        )}
        testID="borrow-widget-carousel"
      />
    </AnimatedBox>
  );
}

/** One for each loan that could pay itself; not while a payment is waiting to be made by hand. */
function useLoanAutopayTasks() {
  const { userId } = useLoans();
  const hasOneLoan = useAppSelector(selectAllPosLoanPockets(userId)).length === 1;
  const loans = useAppSelector(selectAllAutoPayDisabledNotPastMaturityPosLoanPockets(userId));
  const { openAutopaySettings } = useLoanTargets();
  if (!openAutopaySettings) return [];
  return loans
    .filter(({ loan_payment_summary }) => !loan_payment_summary?.due_now)
    .map(({ pocket_id: pocketId, name }) => ({
      key: pocketId,
      header: templateTs1('autopayTaskCarouselHeader'),
      subheader: hasOneLoan
        ? templateTs1('autopayTaskCarouselSubheader')
        : templateTs1('posLoanSetAutoPayLoanSubHeader', { name }),
      onPress: () => openAutopaySettings(pocketId),
      testID: `task-carousel-cell-${pocketId}`,
      analytics: ['LoanAutoPayCarouselTask', { pocketId }] as const,
    }));
}
