import { useHeaderHeight } from '@react-navigation/elements';
import type { RouteProp } from '@react-navigation/native';
import { Box } from 'vantu-ui/atoms/Box';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { CopyHeader } from 'vantu-ui/molecules/CopyHeader';
import { Layout } from 'vantu-ui/templates/Layout';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TransactionsRoutes } from '../../routes';
import '../strings';
import { feeDetailsForTrnType } from './feeDetailsForTrnType';

type Props = { route: RouteProp<TransactionsRoutes, 'TransactionDetailsAboutFeeDetails'> };

export function TransactionDetailsAboutFeeDetails({ route }: Props) {
  const headerHeight = useHeaderHeight();
  const fee = feeDetailsForTrnType(route.params.trnCode);
  return (
    <Layout withoutGutter headerHeight={headerHeight} testID="about-fee">
      <Box paddingHorizontal="m">
        <CopyHeader
          title={templateTs1('pocketTransactionAboutFee')}
          subtitle={
            fee && (
              <>
                {fee.body}
                {templateTs1('space')}
                <InlineLink
                  product="Cash"
                  underline={false}
                  onPress={() => void openUrlInBrowser(fee.learnMoreUrl)}
                  analytics={['AboutThisFeeLearnMore']}
                  testID="about-fee-learn-more"
                >
                  {templateTs1('learnMoreText')}
                </InlineLink>
              </>
            )
          }
          subtitleVariant="title-s-regular"
          testID="about-fee"
        />
      </Box>
    </Layout>
  );
}
