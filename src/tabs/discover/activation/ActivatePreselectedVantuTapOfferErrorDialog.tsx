/*
 * Asks the customer what to do after a preselected offer failed to switch on. The dialog keeps no
 * state: the parent sets visible, and has to hide it again from handleRetry and handleSkip.
 */
import { Button } from 'vantu-ui/molecules/button/Button';
import { ConfirmDialog } from 'vantu-ui/organisms/dialog/ConfirmDialog';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

type Props = { visible: boolean; handleRetry: () => void; handleSkip: () => void };

/**
 * Also the prefix of the buttons' test ids, for example
 * activate-preselected-offer-error-dialog-retry-button.
 */
const testID = 'activate-preselected-offer-error-dialog';

/**
 * The close button and the secondary button both run handleSkip and report the same analytics
 * name, so the two ways of skipping count as one.
 */
export const ActivatePreselectedVantuTapOfferErrorDialog = (props: Props) => (
  <ConfirmDialog
    visible={props.visible}
    icon="GenericWarningCircle"
    title={templateTs1('vantuUpsRewardsActivatedErrorHeader')}
    body={templateTs1('vantuUpsRewardsActivatedErrorSubheader')}
    onCloseButton={props.handleSkip}
    closeButtonAnalytics={['ActivatePreselectedOfferSkipButton']}
    testID={testID}
    buttons={
      <>
        <Button
          onPress={props.handleRetry}
          analytics={['ActivatePreselectedOfferRetryButton']}
          testID={`${testID}-retry-button`}
        >
          {templateTs1('vantuUpsRewardsActivatedErrorPrimaryButton')}
        </Button>
        <Button
          variant="secondary"
          onPress={props.handleSkip}
          analytics={['ActivatePreselectedOfferSkipButton']}
          testID={`${testID}-cancel-button`}
        >
          {templateTs1('vantuUpsRewardsActivatedErrorSecondaryButton')}
        </Button>
      </>
    }
  />
);
