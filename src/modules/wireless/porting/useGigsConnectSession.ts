import { selectWirelessEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import { config } from '@/core/settings/config';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WirelessSubscription } from '@/domain/wireless/endpoints';
import { useCreateGigsConnectSessionMutation } from '@/domain/wireless/wirelessApi';
import type { WirelessNavigation } from '../routes';
import './gigsStrings';

const CALLBACK_URL = `https://${config.LINK_HOST}/link/wireless/transfer-in-progress`;

/** Opens the page on which the customer has a number transferred, each time on a visit of its own. */
export function useGigsConnectSession(
  navigation: Pick<WirelessNavigation, 'navigate' | 'isFocused'>,
) {
  const dispatch = useAppDispatch();
  const wirelessId = useAppSelector(selectWirelessEnrollmentId);
  const [createSession, { isLoading }] = useCreateGigsConnectSessionMutation();

  async function navigateToGigsConnect({ subscription_id: subscription }: WirelessSubscription) {
    if (!subscription || !wirelessId) return;
    const { data: session } = await createSession({
      wirelessId,
      callbackUrl: CALLBACK_URL,
      intent: { type: 'completePorting', completePorting: { subscription } },
    });
    if (session) {
      if (navigation.isFocused()) navigation.navigate('GigsConnect', { session });
      return;
    }
    dispatch(
      showErrorModal({
        headerText: templateTs1('wirelessGigsConnectSessionErrorDialogHeaderTitle'),
        subheaderText: templateTs1('wirelessGigsConnectSessionErrorDialogBody'),
        buttonText: templateTs1('wirelessGigsConnectSessionErrorDialogPrimaryButtonText'),
        product: 'Wireless',
        icon: 'GenericWarningTriangle',
      }),
    );
  }
  return { navigateToGigsConnect, isCreatingGigsConnectSession: isLoading };
}
