/*
 * Shows the customer's send link as a code with their full name under it, and a footer button that
 * leads on to the recipient search. The user name comes from useOwnCode: while it is missing,
 * MissingCode fills the spot with a skeleton or, when nothing is being fetched, a failure card
 * whose retry refetches. The button doesn't depend on the code, so a failed load doesn't hold the
 * customer up.
 */
import { CommonActions, useNavigation } from '@react-navigation/native';
import { Box } from 'vantu-ui/atoms/Box';
import { Spacer } from 'vantu-ui/atoms/Spacer';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { useEndsWaiting } from 'vantu-ui/overlay/useEndsWaiting';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { selectProfileUserPreferredFullNameDisplay } from '@/core/profile/profileSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { toSendLink } from '../links/personLinks';
import { MissingCode, QRCodeWithProfile, useOwnCode } from './ownCode';
import './strings';

/**
 * Given to the code and to its placeholder alike, so the skeleton takes up the same 168 by 168
 * that is asked for the code.
 */
const QR_SIZE = 168;

/** The end of getting ready to pay people: the customer's own code, and the way on. */
export function VantuToVantuReadyToUseScreen() {
  const navigation = useNavigation();
  // The monogram comes from the store and not from the query, but it is drawn only with the code,
  // so it waits for the user name too.
  const { username, monogram, isFetching, refetch } = useOwnCode();
  const fullName = useAppSelector(selectProfileUserPreferredFullNameDisplay);
  useEndsWaiting();
  // The way back from the search leads out, not through the steps that are done.
  const openSearch = () =>
    navigation.dispatch(CommonActions.reset({ routes: [{ name: 'VantuToVantuRecipientSearch' }] }));
  return (
    <ScrollLayout
      safeAreaEdges={['top', 'bottom', 'left', 'right']}
      footer={
        <Button
          color="productCash"
          onPress={openSearch}
          analytics={['VantuToVantuReadyToUseButton']}
          testID="vantu-to-vantu-ready-to-use-button"
        >
          {templateTs1('vantuToVantuReadyToUseButton')}
        </Button>
      }
      testID="vantu-to-vantu-ready-to-use-screen"
    >
      <Box flex={1} justifyContent="center" marginHorizontal="m">
        <Spacer vertical="mega" />
        {username ? (
          <QRCodeWithProfile
            {...monogram}
            value={toSendLink(username)}
            avatarSize="huge"
            qrSize={QR_SIZE}
            testID="vantu-to-vantu-ready-to-use-with-profile"
          />
        ) : (
          <MissingCode size={QR_SIZE} isFetching={isFetching} onRetry={refetch} />
        )}
        <Text variant="title-s-medium" color="contentSecondary" textAlign="center" marginTop="s">
          {fullName}
        </Text>
        <Spacer vertical="mega" />
        <Text accessibilityRole="header" variant="title-xxl-bold-corvel" textAlign="center">
          {templateTs1('vantutoVantuReadyToUseHeader')}
        </Text>
      </Box>
    </ScrollLayout>
  );
}
