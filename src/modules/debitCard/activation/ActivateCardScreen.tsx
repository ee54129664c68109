/*
 * Asks for the last four digits and the expiry date of a new card, and activates the card with
 * them. react-hook-form holds both values and the valibot schema checks them. handleSubmit then
 * passes them to the function from useActivateCard, which sees to the request, the error modal and
 * the move to the PIN page.
 */
import { valibotResolver } from '@hookform/resolvers/valibot';
import { Controller, useForm } from 'react-hook-form';
import * as v from 'valibot';
import { Button } from 'vantu-ui/molecules/button/Button';
import { QuestionPage } from '@/components/QuestionPage';
import { matches, text } from '@/core/forms/schemas/checks';
import { cardExpirationDateSchema } from '@/core/forms/schemas/codeSchemas';
import { GENERIC_LAST_FOUR } from '@/core/forms/schemas/patterns';
import { templateTs1 } from '@/core/strings/templateTs1';
import { CardExpirationDateInput, CardLastFourInput } from './cardInputs';
import { useActivateCard } from './useActivateCard';
import './strings';

/**
 * The keys have to match the names of the two Controllers. The expiry rule comes in with the
 * spread, so renaming its key means renaming it in defaultValues and in the Controller too.
 */
const schema = v.object({
  cardLastFour: v.pipe(text, matches(GENERIC_LAST_FOUR)),
  ...cardExpirationDateSchema,
});

/** Has the customer prove that the new card is in their hands. */
export function ActivateCardScreen() {
  // With onTouched a field is first checked when it loses focus and from then on at each change,
  // so nobody is told of an error while typing the first digits. The empty strings keep the inputs
  // controlled from the first render.
  const { control, formState, handleSubmit, setFocus } = useForm({
    mode: 'onTouched',
    resolver: valibotResolver(schema),
    defaultValues: { cardLastFour: '', cardExpirationDate: '' },
  });
  const activate = useActivateCard();
  // Both the button and the enter key of the date field end here. The key isn't held back by the
  // button's disabled state, but handleSubmit runs the schema first and doesn't call activate with
  // values that fail it.
  const submit = () => void handleSubmit(activate)();
  return (
    <QuestionPage
      title={templateTs1('activateCardHeader')}
      subtitle={templateTs1('activateCardSubheader')}
      footer={
        <Button
          color="productCash"
          disabled={!formState.isValid}
          analytics={['ActivateCardSubmit']}
          onPress={submit}
          testID="activate-card-button"
        >
          {templateTs1('activateCardButton')}
        </Button>
      }
      testID="activate-card-screen"
    >
      <Controller
        control={control}
        name="cardLastFour"
        render={({ field, fieldState }) => (
          <CardLastFourInput
            ref={field.ref}
            label={templateTs1('activateCardLastFourDigitsLabel')}
            value={field.value}
            onChangeText={field.onChange}
            onBlur={field.onBlur}
            isError={fieldState.invalid}
            tooltip={
              fieldState.invalid ? templateTs1('activateCardLastFourDigitsError') : undefined
            }
            onEnterKeyPress={() => setFocus('cardExpirationDate')}
            autoFocusWithDelay
            product="Cash"
            testID="activate-card-last-four-input"
          />
        )}
      />
      <Controller
        control={control}
        name="cardExpirationDate"
        render={({ field, fieldState }) => (
          <CardExpirationDateInput
            ref={field.ref}
            label={templateTs1('activateCardExpirationDateLabel')}
            value={field.value}
            onChangeText={field.onChange}
            onBlur={field.onBlur}
            isError={fieldState.invalid}
            tooltip={
              fieldState.invalid ? templateTs1('activateCardExpirationDateError') : undefined
            }
            onEnterKeyPress={submit}
            product="Cash"
            testID="activate-card-expiration-date-input"
          />
        )}
      />
    </QuestionPage>
  );
}
