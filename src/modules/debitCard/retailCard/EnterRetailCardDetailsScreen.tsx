/*
 * Collects the number and security code of a store-bought card and starts linking it. The form
 * reports its state to this screen, which uses it to enable the button, while the hook does the
 * linking and holds any failure for the alert.
 */
import { useState } from 'react';
import { Button } from 'vantu-ui/molecules/button/Button';
import { EMPTY_RETAIL_CARD, LinkRetailCardForm } from '@/components/cards/LinkRetailCardForm';
import { QuestionPage } from '@/components/QuestionPage';
import { Alert } from '@/core/dialogs/Alert';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useLinkRetailCard } from './useLinkRetailCard';
import './strings';

/** Asks for a card that the customer bought in a store. */
export function EnterRetailCardDetailsScreen() {
  const [fieldsState, setFieldsState] = useState(EMPTY_RETAIL_CARD);
  // linkCard is given no card data: the hook has the vault submit the typed fields.
  const { linkCard, isLinking, failure, forgetFailure } = useLinkRetailCard();
  // The alert is visible exactly as long as a failure is stored, so its button has to clear the
  // failure to close it.
  return (
    <>
      <QuestionPage
        title={templateTs1('linkRetailCardHeader')}
        subtitle={templateTs1('linkRetailCardSubheader')}
        footer={
          <Button
            color="productCash"
            disabled={!fieldsState.pan.isValid || !fieldsState.cvc.isValid}
            loading={isLinking}
            analytics={['LinkRetailCardSubmit']}
            onPress={linkCard}
            testID="link-retail-card-button"
          >
            {templateTs1('linkRetailCardButton')}
          </Button>
        }
        testID="enter-retail-card-details"
      >
        <LinkRetailCardForm fieldsState={fieldsState} setFieldsState={setFieldsState} />
      </QuestionPage>
      <Alert
        isVisible={failure !== undefined}
        product="Cash"
        headerText={failure?.headerText}
        subheaderText={failure?.subheaderText}
        buttonText={templateTs1('ok')}
        onPress={forgetFailure}
      />
    </>
  );
}
