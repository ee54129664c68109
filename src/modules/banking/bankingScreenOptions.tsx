import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { NavigationHeaderAction } from 'vantu-ui/organisms/header/NavigationHeaderAction';
import { baseNavigationHeaderOptions, screenOptions } from '@/core/header/navigationHeader';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useIsPlusUser } from '@/domain/bankingUser/useIsPlusUser';
import '@/domain/banking/pockets/strings';

export const bankingScreenOptions = screenOptions({
  headerShown: true,
  header: baseNavigationHeaderOptions,
  headerTitle: () => <VantuCashTitle />,
  headerRight: () => <CardAction />,
});

/** Leads to the account's debit card. */
function CardAction() {
  const openCard = useOpenRoute('Card', { screen: 'CardDetails' });
  return (
    <NavigationHeaderAction
      icon="CardCard"
      accessibilityLabel={templateTs1('bankingScreenCardAction')}
      onPress={openCard}
      analytics={['BankingScreenCard']}
      testID="banking-card-action"
    />
  );
}

/** The product's name; a press tells about its paid tier. */
function VantuCashTitle() {
  const { isPlusUser } = useIsPlusUser({});
  const name = templateTs1(isPlusUser ? 'bankingCardPlus' : 'vantuCashSingle');
  const openOffer = useOpenRoute('MoveMoney', { screen: 'RedIdir' });
  return (
    <PressableContainer
      flexDirection="row"
      alignItems="center"
      gap="tiny"
      onPress={openOffer}
      analytics={['BankingScreenTitle']}
    >
      <Text
        accessibilityRole="header"
        accessibilityLabel={name}
        variant="title-m-bold-corvel"
        numberOfLines={1}
        testID="nav-header-product-title"
      >
        {templateTs1('vantuCashSingle')}
      </Text>
      {isPlusUser ? (
        <VANTUIcon
          name="UtilityProductPlusBold"
          size="ss"
          color="contentPrimary"
          testID="navigation-vantu-cash-plus-icon"
        />
      ) : null}
    </PressableContainer>
  );
}
