/*
 * Draws a sideways scrolling row of pills, one for all spending and one for each category of the
 * shared list. It keeps no selection itself: a press hands the category to the owner, and the
 * active pill follows from what comes back in the props.
 */
import { ScrollView } from 'react-native';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Pill } from 'vantu-ui/molecules/filters/Pill';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { templateTs1 } from '@/core/strings/templateTs1';
import { SPENDING_INSIGHT_CATEGORIES } from '../cardSearch';
import { getCreditCardTransactionCategoryIconProps } from '../transactionIcons';
import './strings';

interface SpendingInsightCategoryFilterProps {
  /** A category's name, or none. */
  selectedInsight: string | null;
  /**
   * Gets null from the pill for all. Pressing the active pill passes its value again and doesn't
   * clear the selection.
   */
  selectInsight: (category: string | null) => void;
}

/** Looks at one category at a time, or at all. */
export function SpendingInsightCategoryFilter(props: SpendingInsightCategoryFilterProps) {
  const { selectedInsight, selectInsight } = props;
  const { spacing } = useDesignTheme();
  // The leading null lets the pill for all take the same path as the others: it gets a text of its
  // own, no mark, and is active when nothing is selected. Without `flexGrow: 0` the scroll view
  // would stretch to fill free height.
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={{ flexGrow: 0 }}
      contentContainerStyle={{ padding: spacing.m, gap: spacing.xs }}
      testID="spending-insights-categories"
    >
      {[null, ...SPENDING_INSIGHT_CATEGORIES].map((category) => (
        <Pill
          key={category}
          text={category ?? templateTs1('creditCardSpendingInsightsCategoriesAll')}
          leftNode={category && <CategoryMark category={category} />}
          isActive={selectedInsight === category}
          onPress={() => selectInsight(category)}
          analytics={['CreditCardSpendingInsightsCategoryFilter']}
        />
      ))}
    </ScrollView>
  );
}

const CategoryMark = ({ category }: { category: string }) => {
  const { name, wellColor } = getCreditCardTransactionCategoryIconProps(category);
  return <VANTUIcon name={name} color={wellColor} size="l" />;
};
