import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text, type TextProps } from 'vantu-ui/atoms/Text';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

const TEST_ID = 'pos-loan-in-store-loan-disclosure';

/** Says that the loan can't pay for everything, and where the list is. */
export const PosLoanInStoreLoanDisclosure = ({ textAlign }: Pick<TextProps, 'textAlign'>) => (
  <Text
    variant="title-xs-regular"
    color="contentTertiary"
    textAlign={textAlign}
    marginBottom="m"
    testID={`${TEST_ID}-text`}
  >
    {templateTs1('posLoanInStoreApprovalDisclosure')}{' '}
    <InlineLink
      accessibilityRole="link"
      color="contentTertiary"
      onPress={() => openUrlInBrowser(config.POS_LOAN_IN_STORE_ELIGIBLE_ITEMS)}
      testID={`${TEST_ID}-eligible-items`}
    >
      {templateTs1('posLoanInStoreApprovalDisclosureEligibleItems')}
    </InlineLink>
    .
  </Text>
);
