import { valibotResolver } from '@hookform/resolvers/valibot';
import { useForm } from 'react-hook-form';
import { explainFailure } from '@/core/api/explainFailure';
import { useFailureDialog } from '@/core/dialogs/useFailureDialog';
import { emailSchema, useEmailDomainNames } from '@/core/forms/schemas/emailSchema';
import { useModal } from '@/core/hooks/useModal';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useLinkGrovanePlusMutation } from '@/domain/creditCard/creditCardApi';
import { useCreditCardAccountId } from '@/domain/creditCard/useCreditCardAccount';
import './strings';

/** Ties the customer's membership to the card by the address that the partner knows. */
export function useLinkMembership() {
  const { topLevelDomains, ...domains } = useEmailDomainNames();
  const form = useForm({
    mode: 'onTouched',
    resolver: valibotResolver(emailSchema({ allowedTLDs: topLevelDomains, ...domains })),
    defaultValues: { email: '' },
  });
  const account_id = useCreditCardAccountId();
  const [link] = useLinkGrovanePlusMutation();
  const runAlone = useOneAtATime();
  const success = useModal();
  const failure = useFailureDialog('CreditCard');

  const submit = () =>
    runAlone(
      form.handleSubmit(async ({ email }) => {
        if (!account_id) return;
        try {
          await link({ account_id, email }).unwrap();
          success.open();
        } catch (error) {
          failure.tell(
            explainFailure(error, templateTs1('creditCardLinkGRVPlusThing'), {
              headerText: templateTs1('creditCardLinkGRVPlusErrorTitle'),
              subheaderText: templateTs1('creditCardLinkGRVPlusErrorBody'),
            }),
          );
        }
      }),
    );

  const { errors, isSubmitting, isValid } = form.formState;
  return {
    control: form.control,
    error: errors.email?.message,
    isSubmitting,
    isValid,
    submit,
    success,
    failure,
  };
}
