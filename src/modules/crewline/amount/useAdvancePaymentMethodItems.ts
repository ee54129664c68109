import type { IconName } from 'vantu-ui/icons/icons';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useFennixDataQuery } from '@/domain/crewline/crewlineApi';
import type { PaymentMethod } from '@/domain/crewline/endpoints';
import '../strings';

const LOOKS: Record<PaymentMethod, [titleKey: string, iconName: IconName]> = {
  VANTU_TRANSFER: ['fennixDestinationTamloCashTitle', 'CrewlineDollarSignIcon'],
  RTP: ['fennixDestinationExpeditedTitle', 'CrewlineBankIcon'],
  ACH: ['fennixDestinationStandardTitle', 'CrewlineBankIcon'],
  CARD: ['fennixDestinationCardTitle', 'CrewlineBankIcon'],
  D2C: ['fennixDestinationCashPickupTitle', 'CrewlineBarcodeIcon'],
};

type Options = { onSelect: (paymentMethod: PaymentMethod) => void };

/** The ways to be paid that the current offer has. Only the app's own account can be chosen here. */
export function useAdvancePaymentMethodItems({ onSelect }: Options) {
  const { data } = useFennixDataQuery();
  const offer = data?.data.customer.currentPaystub?.advancingPosition?.offer;
  return (offer?.payment.methodOptions ?? []).map(({ paymentMethod }) => {
    const [titleKey, iconName] = LOOKS[paymentMethod];
    const isOpen = paymentMethod === 'VANTU_TRANSFER';
    return {
      key: paymentMethod,
      iconName,
      title: templateTs1(titleKey),
      subtitle: templateTs1(
        isOpen ? 'fennixDestinationTamloCashSubtitle' : 'fennixDestinationClosedSubtitle',
      ),
      onPress: isOpen ? () => onSelect(paymentMethod) : undefined,
    };
  });
}
