import { Headline } from 'vantu-ui/organisms/interstitial/header/Headline';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { templateTs1 } from '@/core/strings/templateTs1';
import { EmphasisedText } from './EmphasisedText';
import './strings';

interface RedIdirHeaderProps {
  isPlusUser: boolean;
  /** What keeps the tier for a month, as amounts to read. */
  minMonthlyAmountDD?: string;
  minMonthlyBalanceDD?: string;
  testID: string;
}

export function RedIdirHeader(props: RedIdirHeaderProps) {
  const { isPlusUser, minMonthlyAmountDD, minMonthlyBalanceDD, testID } = props;
  const { colors } = useDesignTheme();
  const goals = { depositGoal: minMonthlyAmountDD, balanceGoal: minMonthlyBalanceDD };
  return (
    <Headline
      size="large"
      title={
        <>
          {isPlusUser
            ? templateTs1('redIdirHeaderPlusUserBase')
            : templateTs1('redIdirHeaderNonPlusUserBase')}
          <EmphasisedText from={colors.contentPrimary} to={colors.productCashPrimary}>
            {isPlusUser
              ? templateTs1('redIdirHeaderPlusUserAnimated')
              : templateTs1('redIdirHeaderNonPlusUserAnimated')}
          </EmphasisedText>
        </>
      }
      subtitle={
        isPlusUser
          ? templateTs1('redIdirSubHeaderPlusUser', goals)
          : templateTs1('redIdirSubHeader', goals)
      }
      testID={testID}
    />
  );
}
