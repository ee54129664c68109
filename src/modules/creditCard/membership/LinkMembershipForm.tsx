import { Box } from 'vantu-ui/atoms/Box';
import { Link } from 'vantu-ui/atoms/Link';
import { Button } from 'vantu-ui/molecules/button/Button';
import { QuestionPage } from '@/components/QuestionPage';
import { useGetConstantsQuery } from '@/core/api/sharedConstants/sharedConstantsApi';
import { EmailControllerTextInput } from '@/core/forms/inputs/EmailControllerTextInput';
import { useOpenLink } from '@/core/links/useOpenLink';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import '@/domain/creditCard/sharedConstants';
import type { useLinkMembership } from './useLinkMembership';
import './strings';

type Props = Omit<ReturnType<typeof useLinkMembership>, 'success' | 'failure'> & {
  testID: string;
};

/** Asks for the address by which the partner knows its member. */
export function LinkMembershipForm({
  control,
  error,
  submit,
  testID,
  isValid,
  isSubmitting,
}: Props) {
  const openLink = useOpenLink();
  return (
    <QuestionPage
      title={templateTs1('creditCardLinkGRVPlusTitle')}
      subtitle={useOfferText()}
      footer={
        <Button
          color="productCreditCard"
          disabled={!isValid}
          loading={isSubmitting}
          onPress={submit}
          analytics={['CreditCardLinkGRVPlusSubmit']}
          testID={`${testID}-submit`}
        >
          {templateTs1('creditCardLinkGRVPlusButton')}
        </Button>
      }
      testID={`${testID}-screen`}
    >
      <EmailControllerTextInput
        control={control}
        name="email"
        label={templateTs1('creditCardLinkGRVPlusEmailLabel')}
        loggerNamespace="CreditCardLinkGRVPlusScreen"
        product="CreditCard"
        autoFocusWithDelay
        isError={error !== undefined}
        tooltip={error}
        onEnterKeyPress={submit}
        testID={`${testID}-email`}
      />
      <Box alignItems="flex-start" paddingHorizontal="s">
        <Link
          label={templateTs1('creditCardLinkGRVPlusLearnMore')}
          product="CreditCard"
          onPress={() => openLink(config.GRV_PLUS_LEARN_MORE_URL)}
          analytics={['CreditCardLinkGRVPlusLearnMore']}
          testID={`${testID}-learn-more`}
        />
      </Box>
    </QuestionPage>
  );
}

/** What a member earns more, as far as the figures are known. */
function useOfferText(): string {
  const constants = useGetConstantsQuery().data?.credit_card;
  const { cash_back_percentage_grovane_plus: member, cash_back_percentage_grovane: others } =
    constants ?? {};
  return member && others
    ? templateTs1('creditCardLinkGRVPlusSubtitle', {
        memberPercentage: `${member}%`,
        percentage: `${others}%`,
      })
    : templateTs1('creditCardLinkGRVPlusSubtitleWithoutFigures');
}
