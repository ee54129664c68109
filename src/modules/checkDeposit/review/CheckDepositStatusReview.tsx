/*
 * Presents the verdict that arrives in the route's params, without asking the bank again. The
 * processed state decides everything here: the icon, the wording from describeVerdict, whether the
 * receipt shows, and which buttons the footer offers. The footer relies on how useDepositCheck
 * opened this page, since that determines whether the capture screen still lies beneath it.
 */
import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Button } from 'vantu-ui/molecules/button/Button';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { IconCircle } from 'vantu-ui/molecules/IconCircle';
import { InformationWithFooterTemplate } from 'vantu-ui/templates/InformationWithFooterTemplate';
import { RdcTransactionDetailsCard } from '@/components/checkDeposit/RdcTransactionDetailsCard';
import { justSubmitted } from '@/components/checkDeposit/rdcTimelineSteps';
import { leaveScreen } from '@/core/header/leaveScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  canBeTakenAgain,
  type PendingCheckDeposit,
} from '@/domain/checkDeposit/PendingCheckDeposit';
import type { CheckDepositRoutes } from '../routes';
import { describeVerdict } from './describeVerdict';
import '../strings';

type Props = StaticScreenProps<CheckDepositRoutes['CheckDepositStatusReview']>;

/** What the bank says of a check that was just handed in. */
export function CheckDepositStatusReview({ route }: Props) {
  const { pendingCheckDeposit } = route.params;
  const { processedState, receiptNumber, riskFactors } = pendingCheckDeposit;
  const { header, description } = describeVerdict(pendingCheckDeposit);
  // Only a clear rejection counts as not deposited. A check under review, or in a state the app
  // doesn't know, still shows its details, provided there is a receipt number.
  const isDeposited = processedState !== 'PROCESSED_REJECTED';
  return (
    <InformationWithFooterTemplate
      image={<ScreenIcon isAccepted={processedState === 'PROCESSED_OK'} />}
      title={header}
      subtitle={description}
      content={
        <Box marginTop="l" gap="m">
          <FactorList factors={riskFactors} />
          {isDeposited && receiptNumber ? (
            <RdcTransactionDetailsCard
              timeline={justSubmitted(templateTs1('today'))}
              receiptNumber={receiptNumber}
              testID="check-deposit-details"
            />
          ) : null}
        </Box>
      }
      customFooter={<Footer processedState={processedState} />}
      makeFooterSticky
      testID="check-deposit-review"
    />
  );
}

/**
 * The warning stands for every state but PROCESSED_OK, so also for a check that the bank is still
 * looking at.
 */
const ScreenIcon = ({ isAccepted }: { isAccepted: boolean }) =>
  isAccepted ? (
    <CircleWell size="avatar" color="productCashPrimary">
      <VANTUIcon name="GenericCheck" size="xxl" color="backgroundPrimary" />
    </CircleWell>
  ) : (
    <IconCircle name="GenericWarningCircle" product="Cash" />
  );

/**
 * The description doubles as the React key, as it is the only field read here. No factors means
 * that nothing is drawn.
 */
const FactorList = ({ factors }: { factors: PendingCheckDeposit['riskFactors'] }) =>
  factors.map(({ localized_description }) => (
    <Text key={localized_description} variant="title-s-medium" textAlign="center">
      {templateTs1('remoteCheckDepositErrorText', { errorDescription: localized_description })}
    </Text>
  ));

/** New photos go to the bank in place of the first ones, as the same deposit. */
function Footer({ processedState }: Pick<PendingCheckDeposit, 'processedState'>) {
  const navigation = useNavigation();
  // Names the parent as its target, because a plain step back could land on the capture screen
  // when the check may be taken again.
  const leave = () => leaveScreen(navigation, 'go-to-parent');
  // Must be the same test that useOpenVerdict makes. When it holds, that hook used navigate and
  // the capture screen is still below, so goBack returns to it with its state intact. Otherwise
  // the hook replaced the capture screen, there is nothing to go back to for new photos, and the
  // primary button leaves instead.
  const mayRetake = canBeTakenAgain(processedState);
  return (
    <Box gap="xs">
      <Button
        color="productCash"
        onPress={mayRetake ? navigation.goBack : leave}
        analytics={['CheckDepositStatusReviewPrimaryButton']}
        testID="check-deposit-review-primary"
      >
        {templateTs1(mayRetake ? 'remoteCheckDepositRetakeButton' : 'done')}
      </Button>
      {processedState === 'PROCESSED_NEEDS_REVIEW' ? (
        <Button
          variant="secondary"
          color="productCash"
          onPress={leave}
          analytics={['CheckDepositStatusReviewSecondaryButton']}
          testID="check-deposit-review-secondary"
        >
          {templateTs1('remoteCheckDepositNeedsReviewContinueButton')}
        </Button>
      ) : null}
    </Box>
  );
}
