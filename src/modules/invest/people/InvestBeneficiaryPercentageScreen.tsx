/*
 * Asks for each beneficiary's share and saves the list once the shares add up to 100. The route
 * brings the list with the latest change already in it, and that change isn't saved before the
 * button here is pressed. Shares are kept as whole percents by position and turned into fractions
 * only on saving, so 60 becomes 0.6.
 */
import type { RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import CurrencyAmountInput from 'vantu-ui/molecules/currency/CurrencyAmountInput';
import { positionKey } from 'vantu-ui/utils/positionKey';
import { QuestionPage } from '@/components/QuestionPage';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { InvestNavigation, InvestRoutes } from '../routes';
import { useSaveBeneficiaries } from './useSaveBeneficiaries';
import './strings';

interface Props {
  navigation: InvestNavigation;
  route: RouteProp<InvestRoutes, 'InvestBeneficiaryPercentage'>;
}

const TEST_ID = 'invest-beneficiary-percentage';

/** Splits the account between all beneficiaries, in whole percent. */
export function InvestBeneficiaryPercentageScreen({ navigation, route }: Props) {
  // isRemoval is only passed through to the save, which can't tell from the list itself that
  // somebody was taken out.
  const { beneficiaries, isRemoval } = route.params;
  // Each share belongs to the beneficiary at the same index, so the order of the list must not
  // change meanwhile. All start at 0, whatever percentage they had before. An entry above 100 is
  // cut to 100.
  const [shares, setShares] = useState(() => beneficiaries.map(() => 0));
  const { save, isLoading } = useSaveBeneficiaries({
    name: 'InvestBeneficiaryPercentageScreen',
    navigation,
  });
  // Whole numbers add up exactly, so 33, 33 and 34 give 100. Sums of fractions could miss it by a
  // rounding error.
  const total = shares.reduce((sum, share) => sum + share, 0);
  // The error waits until everybody has a share: 60 and 0 just shows the total, while 60 and 30 is
  // wrong.
  const isWrong = total !== 100 && shares.every((share) => share > 0);
  return (
    <QuestionPage
      title={templateTs1('investBeneficiaryPercentageScreenHeader')}
      subtitle={templateTs1('investBeneficiaryPercentageDescription')}
      footer={
        <>
          <Text
            role="status"
            variant="title-xs-regular"
            color={isWrong ? 'accentE' : 'contentSecondary'}
            textAlign="center"
            marginBottom="s"
            testID={`${TEST_ID}-total`}
          >
            {isWrong
              ? templateTs1('investBeneficiaryPercentageError')
              : templateTs1('investBeneficiaryPercentageTotal', { total })}
          </Text>
          <Button
            color="productInvest"
            disabled={total !== 100}
            loading={isLoading}
            onPress={() =>
              void save(
                beneficiaries.map((one, index) => ({
                  ...one,
                  percentage: (shares[index] ?? 0) / 100,
                })),
                { isRemoval },
              )
            }
            analytics={['InvestBeneficiaryPercentageScreenNextButton']}
            testID={`${TEST_ID}-button`}
          >
            {templateTs1('done')}
          </Button>
        </>
      }
      testID={`${TEST_ID}-screen`}
    >
      <Box gap="s">
        {beneficiaries.map(({ name }, index) => (
          <CurrencyAmountInput
            key={positionKey('share', index)}
            label={name}
            value={shares[index]}
            onChangeText={(share) => setShares(shares.with(index, Math.min(share, 100)))}
            prefix=""
            suffix="%"
            precision={0}
            maxLength={3}
            contentAlign="right"
            editable={!isLoading}
            product="Invest"
            dangerouslyHideTooltip
            testID={`${TEST_ID}-input-${index}`}
          />
        ))}
      </Box>
    </QuestionPage>
  );
}
