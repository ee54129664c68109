import type { IconName } from 'vantu-ui/icons/icons';
import { getMonthDayShortenedFromDate } from '@/core/dates/formatDate';
import { nameNearDay } from '@/core/dates/nameNearDay';
import { toDateInLocalTimezone } from '@/core/dates/readDate';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useFennixDataQuery } from '@/domain/crewline/crewlineApi';
import type { AdvanceOffer, PaymentMethod } from '@/domain/crewline/endpoints';
import { toShortCurrencyFromPennies } from '../confirmation/buildAdvance';
import '../strings';

type MethodOption = AdvanceOffer['payment']['methodOptions'][number];

type Look = {
  titleKey: string;
  iconName: IconName;
  subtitleOf: (option: MethodOption) => string | undefined;
};

const LOOKS: Record<PaymentMethod, Look> = {
  VANTU_TRANSFER: {
    titleKey: 'fennixDestinationTamloCashTitle',
    iconName: 'CrewlineDollarSignIcon',
    subtitleOf: () => templateTs1('fennixDestinationTamloCashSubtitle'),
  },
  RTP: {
    titleKey: 'fennixDestinationExpeditedTitle',
    iconName: 'CrewlineBankIcon',
    subtitleOf: () => templateTs1('fennixDestinationExpeditedSubtitle'),
  },
  ACH: {
    titleKey: 'fennixDestinationStandardTitle',
    iconName: 'CrewlineBankIcon',
    subtitleOf: ({ arrivalDate }) => describeArrival(arrivalDate),
  },
  CARD: {
    titleKey: 'fennixDestinationCardTitle',
    iconName: 'CrewlineBankIcon',
    subtitleOf: () => undefined,
  },
  D2C: {
    titleKey: 'fennixDestinationCashPickupTitle',
    iconName: 'CrewlineBarcodeIcon',
    subtitleOf: () => templateTs1('fennixDestinationCashPickupSubtitle'),
  },
};

type Options = { onSelect: (paymentMethod: PaymentMethod) => void };

/** The ways to be paid that the current offer has. Only the app's own account can be chosen here. */
export function useAdvancePaymentMethodItems({ onSelect }: Options) {
  const { data } = useFennixDataQuery();
  const offer = data?.data.customer.currentPaystub?.advancingPosition?.offer;
  return (offer?.payment.methodOptions ?? []).map((option) => {
    const { paymentMethod, fee } = option;
    const { titleKey, iconName, subtitleOf } = LOOKS[paymentMethod];
    const isOpen = paymentMethod === 'VANTU_TRANSFER';
    const feeText =
      fee > 0 &&
      templateTs1('fennixDestinationExpeditedFeeTemplate', {
        amount: toShortCurrencyFromPennies(fee),
      });
    return {
      key: paymentMethod,
      iconName,
      title: templateTs1(titleKey),
      subtitle: [subtitleOf(option), feeText].filter(Boolean).join(' • ') || undefined,
      closedText: isOpen ? undefined : templateTs1('fennixDestinationClosedSubtitle'),
      onPress: isOpen ? () => onSelect(paymentMethod) : undefined,
    };
  });
}

function describeArrival(day: string): string {
  const name = nameNearDay(toDateInLocalTimezone(day));
  if (name === templateTs1('tomorrow')) return templateTs1('fennixDestinationStandardSubtitle');
  return templateTs1('fennixDestinationStandardSubtitleDynamic', {
    relativeDate: name ?? getMonthDayShortenedFromDate(day),
  });
}
