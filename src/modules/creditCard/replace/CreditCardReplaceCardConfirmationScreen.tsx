import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Text } from 'vantu-ui/atoms/Text';
import { BulletText } from 'vantu-ui/molecules/BulletText';
import { Button } from 'vantu-ui/molecules/button/Button';
import { PageTitle } from 'vantu-ui/molecules/CopyHeader';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { explainFailure } from '@/core/api/explainFailure';
import { SpeedBumpModal } from '@/core/dialogs/SpeedBumpModal';
import { useModal } from '@/core/hooks/useModal';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCreditCardAccount } from '@/domain/creditCard/useCreditCardAccount';
import type { CreditCardSettingsRoutes } from '../settings/routes';
import { MailingAddress } from './MailingAddress';
import {
  getReasonBullets,
  getReplaceReasonConfimationProps,
  getReplaceReasonTitle,
} from './reasonTexts';
import { useReplaceCreditCard } from './useReplaceCreditCard';
import './strings';

type Props = NativeStackScreenProps<CreditCardSettingsRoutes, 'CreditCardReplaceCardConfirmation'>;

/** Says what a new card means, and where it goes, before it is ordered. */
export function CreditCardReplaceCardConfirmationScreen({ navigation, route }: Props) {
  const { reason, cardId } = route.params;
  const { cardType } = useCreditCardAccount();
  const [handleReplaceCard, { isLoading }] = useReplaceCreditCard();
  const dispatch = useAppDispatch();
  const question = useModal();
  const toast = useToast();
  const runAlone = useOneAtATime();

  const replace = () =>
    runAlone(async () => {
      try {
        await handleReplaceCard({ card_id: cardId, reason });
      } catch (error) {
        question.close();
        const explanation = explainFailure(error, templateTs1('commandThingCard'), {
          headerText: templateTs1('creditCardReplaceFailedTitle'),
          subheaderText: templateTs1('creditCardReplaceFailedText'),
        });
        dispatch(showErrorModal({ ...explanation, product: 'CreditCard' }));
        return;
      }
      question.close();
      navigation.navigate('CreditCardDetails', { selectedIndex: 0 }, { pop: true });
      toast.show({
        header:
          cardType === 'GROVANE_SPEND'
            ? templateTs1('creditCardReplaceCardConfirmationSuccessHeaderGrovaneSpend')
            : templateTs1('creditCardReplaceCardConfirmationSuccessHeaderCashRewards'),
        product: 'CreditCard',
      });
    });

  return (
    <ScrollLayout
      testID="credit-card-replace-confirmation"
      footer={
        <Button
          color="productCreditCard"
          onPress={question.open}
          disabled={isLoading}
          analytics={['CreditCardReplaceCardButton', { reason }]}
          testID="credit-card-replace-button"
        >
          {templateTs1('creditCardReplaceCardConfirmationPrimaryButton')}
        </Button>
      }
    >
      <PageTitle
        title={getReplaceReasonTitle(reason)}
        subtitle={templateTs1('replaceMissingCardSubheader')}
      />
      <MailingAddress />
      <Text accessibilityRole="header" variant="title-s-bold" marginBottom="m">
        {templateTs1('creditCardReplaceCardDetailsListTitle')}
      </Text>
      {getReasonBullets(reason, cardType).map(({ testID, text }) => (
        <BulletText key={testID} text={text} testId={testID} />
      ))}
      <SpeedBumpModal
        {...getReplaceReasonConfimationProps(reason)}
        isVisible={question.isVisible}
        isLoading={isLoading}
        primaryButton={templateTs1('creditCardReplaceCardConfirmationPrimaryButton')}
        onPrimaryPress={replace}
        secondaryButton={templateTs1('cancel')}
        secondaryButtonDisabled={isLoading}
        onSecondaryPress={question.close}
        onClosePress={isLoading ? undefined : question.close}
        product="CreditCard"
        testID="credit-card-replace"
      />
    </ScrollLayout>
  );
}
