import { Text } from 'vantu-ui/atoms/Text';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { Button } from 'vantu-ui/molecules/button/Button';
import { DisclaimerTextWithLink } from 'vantu-ui/molecules/disclaimers';
import { QuestionPage } from '@/components/QuestionPage';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import { BuilderCardConfirmInterstitialBody } from './BuilderCardConfirmInterstitialBody';
import { useUpgradeToBuilderCard } from './useUpgradeToBuilderCard';

const TEST_ID = 'builder-card-confirm-screen';

export function BuilderCardConfirmInterstitialScreen() {
  const { order, change, isReady, isBusy, submit } = useUpgradeToBuilderCard();
  return (
    <QuestionPage
      title={templateTs1('builderCardConfirmInterstitialSubtitle')}
      footer={
        <>
          <Agreement />
          <Button
            color="productCash"
            disabled={!isReady}
            loading={isBusy}
            analytics={['BuilderCardConfirmInterstitialSubmit']}
            onPress={submit}
            testID={`${TEST_ID}-submit-button`}
          >
            {templateTs1('builderCardConfirmScreenPrimaryButton')}
          </Button>
        </>
      }
      testID={TEST_ID}
    >
      <BuilderCardConfirmInterstitialBody order={order} onChange={change} testId={TEST_ID} />
    </QuestionPage>
  );
}

/** What the customer agrees to by the button below it. */
const Agreement = () => (
  <Text textAlign="center" marginBottom="m">
    <DisclaimerTextWithLink
      disclaimerParts={[
        templateTs1('builderCardConfirmScreenDisclaimerPart1'),
        {
          text: templateTs1('builderCardConfirmScreenDisclaimerPart2'),
          url: config.BUILDER_CARD_AGREEMENT,
        },
        {
          text: templateTs1('builderCardConfirmScreenDisclaimerPart3'),
          url: config.BUILDER_CARD_AUTOPAY_AUTHORIZATION,
        },
        templateTs1('builderCardConfirmScreenDisclaimerPart4'),
        {
          text: templateTs1('builderCardConfirmScreenDisclaimerPart5'),
          url: config.TAMLO_CREDIT_SCORE_URL,
        },
      ]}
      onPress={openUrlInBrowser}
    />
  </Text>
);
