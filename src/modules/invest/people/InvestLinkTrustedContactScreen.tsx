/*
 * Shows the trusted contact on record in a form and saves what the customer makes of it. The page
 * starts with empty fields and takes over the held contact once it has loaded. Phone numbers are
 * converted in both directions: for the input on loading, and for the API on saving. Only a
 * successful save leaves the page.
 */
import { valibotResolver } from '@hookform/resolvers/valibot';
import { skipToken } from '@reduxjs/toolkit/query/react';
import { useForm } from 'react-hook-form';
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { QuestionPage } from '@/components/QuestionPage';
import { selectInvestEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import { formatPhoneNumberForApi, toPhoneNumber } from '@/core/format/phone';
import { TextInputController } from '@/core/forms/inputs/TextInputController';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  useGetTrustedContactQuery,
  useSaveTrustedContactMutation,
} from '@/domain/invest/investAccountApi';
import type { InvestNavigation } from '../routes';
import { trustedContactSchema } from './beneficiaryForm';
import { ContactFields } from './ContactFields';
import './strings';

const TEST_ID = 'invest-link-trusted-contact-screen';

/** Whom the brokerage may call about the customer. */
export function InvestLinkTrustedContactScreen({ navigation }: { navigation: InvestNavigation }) {
  const account_id = useAppSelector(selectInvestEnrollmentId);
  // Without an account the query is skipped, and the form stays empty.
  const { data } = useGetTrustedContactQuery(account_id ? { account_id } : skipToken);
  const [save, { isLoading }] = useSaveTrustedContactMutation();
  const toast = useToast();
  const held = data?.trusted_contact;
  // The form is reset to these values when they arrive, but fields already changed are kept. If
  // the customer has typed an email before the reply comes, only the name and the phone number are
  // filled in.
  const { control, formState, handleSubmit } = useForm({
    mode: 'onTouched',
    resolver: valibotResolver(trustedContactSchema),
    defaultValues: { fullName: '', email: '', phoneNumber: '' },
    values: held && {
      fullName: held.full_name,
      email: held.email,
      phoneNumber: toPhoneNumber(held.phone),
    },
    resetOptions: { keepDirtyValues: true },
  });
  const submit = handleSubmit(async ({ fullName, email, phoneNumber }) => {
    // Without an account there is nothing to save to, so submitting ends here without a message.
    if (!account_id) return;
    const phone = formatPhoneNumberForApi(phoneNumber);
    const trusted_contact = { full_name: fullName, email, phone };
    // The mutation resolves with an error instead of throwing, so the result has to be checked
    // before success is announced.
    const { error } = await save({ account_id, trusted_contact });
    // A failure has been shown, and the form keeps what was entered.
    if (error) return;
    toast.show({ header: templateTs1('investTrustedContactSaved'), product: 'Invest' });
    // Goes back to the page already in the stack instead of putting a second one on top.
    navigation.popTo('InvestBeneficiariesAndTrustedContact');
  });
  return (
    <QuestionPage
      title={templateTs1('investTrustedContactQuestion')}
      subtitle={templateTs1('investTrustedContactText')}
      footer={
        <Button
          color="productInvest"
          disabled={!formState.isValid}
          loading={isLoading}
          onPress={() => void submit()}
          analytics={['InvestLinkTrustedContactButton']}
          testID={`${TEST_ID}-button`}
        >
          {templateTs1('done')}
        </Button>
      }
      testID={TEST_ID}
    >
      <Box gap="xs">
        <TextInputController
          control={control}
          name="fullName"
          label={templateTs1('investFullNamePlaceholder')}
          autoCapitalize="words"
          autoFocusWithDelay={!held}
          editable={!isLoading}
          product="Invest"
          testID={`${TEST_ID}-name`}
        />
        <ContactFields control={control} editable={!isLoading} testID={TEST_ID} />
      </Box>
    </QuestionPage>
  );
}
