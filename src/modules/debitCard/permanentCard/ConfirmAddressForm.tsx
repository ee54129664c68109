import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Spacer } from 'vantu-ui/atoms/Spacer';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { QuestionPage } from '@/components/QuestionPage';
import type { FormAddress } from '@/core/forms/address/addressShapes';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ConfirmAddressListCell } from './ConfirmAddressListCell';
import './strings';

interface Props {
  sectionTitle: string;
  /** Where the mail goes. */
  verifiedAddress?: FormAddress;
  /** The customer's own, where that is another one. */
  originalAddress?: FormAddress;
  handleContinue: () => void;
  continueAnalytics: AnalyticsPair;
  isContinueDisabled?: boolean;
  handleDifferentAddress: () => void;
  handleDifferentAddressLabel: string;
  handleDifferentAddressAnalytics: AnalyticsPair;
  testID: string;
}

/** Has the customer look once more at where something is mailed. */
export function ConfirmAddressForm(props: Props) {
  const { testID, verifiedAddress, originalAddress } = props;
  return (
    <QuestionPage
      title={props.sectionTitle}
      titleTestID={`${testID}-address-confirm-title`}
      footer={
        <>
          <Button
            color="productCash"
            disabled={props.isContinueDisabled}
            analytics={props.continueAnalytics}
            onPress={props.handleContinue}
            testID={`${testID}-address-confirm-continue-button`}
          >
            {templateTs1('continue')}
          </Button>
          <Spacer vertical="m" />
          <Button
            variant="tertiary"
            color="productCash"
            analytics={props.handleDifferentAddressAnalytics}
            onPress={props.handleDifferentAddress}
            testID={`${testID}-address-confirm-different-address-button`}
          >
            {props.handleDifferentAddressLabel}
          </Button>
        </>
      }
      testID={`${testID}-address-confirm-screen`}
    >
      <Card variant="flat" testID={`${testID}-verified-address-list-card`}>
        <ConfirmAddressListCell
          header={templateTs1('mailACheckVerifiedAddress')}
          subheader={templateTs1('permanentCardNoAddress')}
          address={verifiedAddress}
          testID={`${testID}-verified-address-list-cell`}
        />
      </Card>
      {originalAddress ? (
        <Card
          variant="flat"
          backgroundColor="backgroundPrimary"
          borderWidth={1}
          borderColor="borderSecondary"
          marginTop="m"
          testID={`${testID}-original-address-list-card`}
        >
          <ConfirmAddressListCell
            header={templateTs1('mailACheckOriginalAddress')}
            address={originalAddress}
            testID={`${testID}-original-address-list-cell`}
          />
        </Card>
      ) : null}
    </QuestionPage>
  );
}
