/*
 * Serves two modes, paying and managing, told apart by `isManaging`. The cards, the choice and the
 * loading state come from `useCheckoutCards`, and the list reports a new choice back to it. Paying
 * tells the partner the chosen card's id and then swaps the whole screen for the way back to the
 * checkout; managing ends with `leave`. Adding a card happens on a route of its own.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { SkeletonCellTemplate } from 'vantu-ui/molecules/cells/SkeletonCellTemplate';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import { QuestionPage } from '@/components/QuestionPage';
import { BackToCheckoutPage } from '@/components/walletCheckout/BackToCheckoutPage';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useTellPartner } from '@/domain/onboarding/useLeavePartner';
import { stopCompletionTimer } from '@/domain/onboarding/wallet/completionTimers';
import { canRemoveCard } from '@/domain/wallet/walletCards';
import { CheckoutCardList } from './CheckoutCardList';
import { RemoveCheckoutCard } from './RemoveCheckoutCard';
import type { WalletEcomRoutes } from './routes';
import { useCheckoutCards } from './useCheckoutCards';
import { useLeaveCheckout } from './useLeaveCheckout';
import './strings';

type Props = NativeStackScreenProps<WalletEcomRoutes, 'WalletEcomScreen'>;

/** The cards of a shopper who has the wallet: to pay with one of them, or to look after them. */
export function WalletEcomScreen({ navigation }: Props) {
  const { isManaging, leave } = useLeaveCheckout();
  // `cards` is undefined until there is an answer, which differs from an empty list: the first
  // shows the skeleton, the second the cell for adding a first card. After a failure without
  // cards, only the message with its retry button is left.
  const { cards, chosen, choose, hasFailed, retry } = useCheckoutCards({ isManaging });
  const tellPartner = useTellPartner();
  // Nothing here sets it back to false, so once paid the footer button is gone and can't report a
  // second approval.
  const [isDone, setIsDone] = useState(false);
  // Runs once, after the first render is on screen. The arrow passes the call's result to React as
  // the effect's cleanup, so that result must stay undefined or a function.
  useEffect(() => stopCompletionTimer('homeScreen'), []);
  const pay = () => {
    // The footer button is disabled without a chosen card when paying, so an id is there by the
    // time this is pressed.
    tellPartner('APPROVED', chosen?.card_id);
    setIsDone(true);
  };
  if (isDone) return <BackToCheckoutPage />;
  // A failure doesn't hide cards that are already there: the message then stands above the list.
  // The remove button needs managing mode, a chosen card and the consent of `canRemoveCard`, and
  // it follows the choice made in the list.
  return (
    <QuestionPage
      title={templateTs1(isManaging ? 'walletEcomManageTitle' : 'walletEcomTitle')}
      subtitle={templateTs1(isManaging ? 'walletEcomManageText' : 'walletEcomText')}
      footer={
        <Button
          color={getProductButtonColor('Wallet')}
          disabled={!isManaging && !chosen}
          onPress={isManaging ? leave : pay}
          analytics={['WalletEcomContinueButton']}
          testID="wallet-ecom-continue"
        >
          {templateTs1(isManaging ? 'tamloBackToGrovaneButton' : 'walletEcomButton')}
        </Button>
      }
      testID="wallet-ecom-screen"
    >
      {hasFailed ? (
        <ListMessage
          title={templateTs1('walletEcomFailedTitle')}
          text={templateTs1('walletEcomFailedText')}
          buttonText={templateTs1('walletEcomRetry')}
          buttonColor={getProductButtonColor('Wallet')}
          onPress={retry}
          testID="wallet-ecom-failed"
        />
      ) : null}
      {cards || hasFailed ? null : (
        <Card marginBottom="m">
          <SkeletonCellTemplate
            leftColumnLabels={['Primary', 'Secondary']}
            testID="wallet-ecom-loading"
          />
        </Card>
      )}
      {cards && cards.length > 0 ? (
        <CheckoutCardList cards={cards} chosen={chosen} onChoose={choose} />
      ) : null}
      {cards ? (
        <Card>
          <SmallCell
            leftColumnPrimaryLabel={templateTs1(
              cards.length > 0 ? 'walletEcomAddAnother' : 'walletEcomAddFirst',
            )}
            LeftmostColumn={
              <VANTUIcon name="GenericPlusCircle" size="m" testID="wallet-ecom-add-icon" />
            }
            accessibilityRole="button"
            onPress={() => navigation.navigate('WalletEcomAddCard')}
            analytics={['WalletEcomAddCard']}
            testID="wallet-ecom-add"
          />
        </Card>
      ) : null}
      {isManaging && chosen && canRemoveCard(chosen) ? <RemoveCheckoutCard card={chosen} /> : null}
    </QuestionPage>
  );
}
