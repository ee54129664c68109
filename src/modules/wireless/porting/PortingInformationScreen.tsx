import { skipToken } from '@reduxjs/toolkit/query/react';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { CopyCell } from '@/components/accountNumbers/CopyCell';
import { QuestionPage } from '@/components/QuestionPage';
import { selectWirelessEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetPortOutCredentialsQuery } from '@/domain/wireless/wirelessApi';
import './gigsStrings';

/** What another carrier asks for when the customer takes the number there. */
export function PortingInformationScreen() {
  const wirelessId = useAppSelector(selectWirelessEnrollmentId);
  const { data, isError } = useGetPortOutCredentialsQuery(wirelessId ? { wirelessId } : skipToken);
  const product = 'Wireless';
  return (
    <QuestionPage
      title={templateTs1('wirelessPortingInfoTitle')}
      subtitle={templateTs1('wirelessPortingInfoSubtitle')}
      testID="porting-information-screen"
    >
      {isError && !data ? (
        <LoadFailedCard
          title={templateTs1('wirelessPortingInfoLoadFailed')}
          testID="porting-information-load-failed"
        />
      ) : (
        <Card>
          {data ? (
            <>
              <CopyCell
                header={templateTs1('wirelessPortingInfoAccountNumber')}
                textToCopy={data.accountNumber}
                toastText={templateTs1('wirelessAccountNumberCopied')}
                product={product}
                borderBottom
                testID="porting-information-account-number"
              />
              <CopyCell
                header={templateTs1('wirelessPortingInfoPin')}
                textToCopy={data.pin}
                toastText={templateTs1('wirelessPinCopied')}
                product={product}
                testID="porting-information-pin"
              />
            </>
          ) : (
            <>
              <SmallCell skeleton borderBottom />
              <SmallCell skeleton />
            </>
          )}
        </Card>
      )}
    </QuestionPage>
  );
}
