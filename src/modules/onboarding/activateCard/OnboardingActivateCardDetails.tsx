import { useState } from 'react';
import { Button } from 'vantu-ui/molecules/button/Button';
import { EMPTY_RETAIL_CARD, LinkRetailCardForm } from '@/components/cards/LinkRetailCardForm';
import { QuestionPage } from '@/components/QuestionPage';
import { SpeedBumpModal } from '@/core/dialogs/SpeedBumpModal';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useStepColors } from '../kyc/useStepColors';
import { useLinkStoreCard } from './useLinkStoreCard';
import './strings';

const TAKEN = 'CARD_ALREADY_LINKED';

/** Asks for the card that the customer bought. */
export function OnboardingActivateCardDetails() {
  const [fieldsState, setFieldsState] = useState(EMPTY_RETAIL_CARD);
  const { linkCard, isLinking, refusal, forgetRefusal } = useLinkStoreCard();
  const { buttonColor, productColor } = useStepColors();
  return (
    <>
      <QuestionPage
        title={templateTs1('activateCardDetailsTitle')}
        subtitle={templateTs1('activateCardDetailsSubtitle')}
        footer={
          <Button
            color={buttonColor}
            disabled={!fieldsState.pan.isValid || !fieldsState.cvc.isValid}
            loading={isLinking}
            analytics={['OnboardingActivateCardSubmitButton']}
            onPress={linkCard}
            testID="activate-card-submit"
          >
            {templateTs1('continue')}
          </Button>
        }
        testID="onboarding-activate-card-details"
      >
        <LinkRetailCardForm fieldsState={fieldsState} setFieldsState={setFieldsState} />
      </QuestionPage>
      <SpeedBumpModal
        isVisible={refusal !== undefined}
        product={productColor}
        header={templateTs1('activateCardLinkFailedHeader')}
        subheader={
          refusal?.type === TAKEN
            ? templateTs1('activateCardTakenSubheader')
            : templateTs1('activateCardLinkFailedSubheader')
        }
        primaryButton={templateTs1('ok')}
        onPrimaryPress={forgetRefusal}
        testID="activate-card-refused"
      />
    </>
  );
}
