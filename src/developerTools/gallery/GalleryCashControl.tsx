import { templateTs1 } from '@/core/strings/templateTs1';
import {
  type BankingFlagsAvailability,
  getAllBankingAvailabilityFlagsWithStatus,
} from '@/domain/banking/availability/availabilityFlags';
import { BANKING_FEATURE_AVAILABLE } from '@/domain/banking/availability/availabilityStatuses';
import type { CashControlItemId } from '@/domain/cashControl/cashControlIds';
import { FireIcon } from '@/tabs/cashControl/FireIcon';
import { CashControlMenuCard } from '@/tabs/cashControl/menu/CashControlMenuCard';
import {
  CashControlMenuPromoHeader,
  PROMO_ITEMS,
} from '@/tabs/cashControl/menu/CashControlMenuPromoHeader';
import { getCardItemDetails } from '@/tabs/cashControl/menu/cardItemDetails';
import { MENU_SECTIONS } from '@/tabs/cashControl/menu/menuSections';
import { useCashControlNavigation } from '@/tabs/cashControl/navigation/useCashControlNavigation';
import { GallerySample } from './GallerySample';

const ALL_IN_SERVICE = getAllBankingAvailabilityFlagsWithStatus(BANKING_FEATURE_AVAILABLE);
const SOME_OUT_OF_SERVICE: BankingFlagsAvailability = {
  ...ALL_IN_SERVICE,
  MAIL_A_CHECK: 'VENDOR_SERVICE_OUTAGE',
  BARCODE_CASH_OUT: 'BREAKING_CODE_ERROR',
  PAYMENT_SWITCHING: 'VENDOR_SERVICE_OUTAGE',
  VANTU_TO_VANTU: 'VENDOR_SERVICE_OUTAGE',
  GLOBAL_TRANSFER: 'USER_UNDER_AGE',
};
const WITHOUT_PHONE_NUMBER: BankingFlagsAvailability = {
  ...ALL_IN_SERVICE,
  GLOBAL_TRANSFER: 'USER_PHONE_NUMBER_MISSING',
};
const PROMOTED: CashControlItemId[] = ['vantu-to-vantu-transfer', 'bill-pay', 'payment-switch'];

const getPromoTag = (id: CashControlItemId) =>
  PROMOTED.includes(id)
    ? { campaignId: id, endTime: '', bonusPoints: 500, interstitialDetails: {} }
    : undefined;

/** The menu that moves money, with every item it can have. */
export const GalleryCashControl = () => (
  <>
    <GallerySample label="In service, with points to earn">
      <Menu flags={ALL_IN_SERVICE} isPromoted testID="in-service" />
    </GallerySample>
    <GallerySample label="Partly out of service">
      <Menu flags={SOME_OUT_OF_SERVICE} testID="out-of-service" />
    </GallerySample>
    <GallerySample label="Without a phone number">
      <SendMoney flags={WITHOUT_PHONE_NUMBER} testID="no-phone-number" />
    </GallerySample>
    <GallerySample label="Marker">
      <FireIcon testID="fire" />
    </GallerySample>
  </>
);

type MenuProps = { flags: BankingFlagsAvailability; isPromoted?: boolean; testID: string };

function useItem({ flags, isPromoted = false }: MenuProps) {
  const { handleCashControlNavigation } = useCashControlNavigation({
    bankingFlagsAvailability: flags,
  });
  return {
    bankingFlagsAvailability: flags,
    onPress: (id: CashControlItemId) => void handleCashControlNavigation(id),
    getPromoTag: isPromoted ? getPromoTag : () => undefined,
  };
}

const SendMoney = (props: MenuProps) => (
  <CashControlMenuPromoHeader
    {...useItem(props)}
    items={PROMO_ITEMS.map(({ id }) => id)}
    testID={props.testID}
  />
);

function Menu(props: MenuProps) {
  const item = useItem(props);
  return (
    <>
      <SendMoney {...props} />
      {MENU_SECTIONS.map(({ key, title, items }) => (
        <CashControlMenuCard
          key={key}
          {...item}
          title={templateTs1(title) ?? ''}
          items={items}
          getCardItemDetails={(id) => getCardItemDetails(id, false)}
          testID={`${props.testID}-${key}`}
        />
      ))}
    </>
  );
}
