/*
 * Decides between showing an introduction to bill pay and going straight on to the BillPay route.
 * A promotion is reason enough to show it; otherwise the list of billers decides, and a loader
 * covers the wait. Both ways on use replace, so going back doesn't lead to this page again.
 */
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import type { IconName } from 'vantu-ui/icons/icons';
import { PrimaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { CashControlPointsBanner } from '@/components/CashControlPointsBanner';
import { CashIntroPage } from '@/components/CashIntroPage';
import { CampaignDisclaimer } from '@/components/points/CampaignDisclaimer';
import { useLoader } from '@/core/loader/useLoader';
import { useLeadOn } from '@/core/navigation/useLeadOn';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { setBillPayCTASeen } from '@/core/store/slices/appSlice';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetBillersQuery } from '@/domain/billPay/billPayApi';
import { useGetCashControlItemPromoTag } from '@/domain/cashControl/cashControlPromos';
import type { BillPayRoutes } from './routes';
import './strings';

const TEST_ID = 'bill-pay-intro';

/**
 * The first entry of each pair is a string key, not the text itself.
 */
const STEPS: [textKey: string, icon: IconName][] = [
  ['billPayIntroStep1', 'GenericPlusCircleLine'],
  ['billPayIntroStep2', 'GenericCalendar'],
  ['billPayIntroStep3', 'GenericCheckCircle'],
];

/** Introduces paying bills to who has no biller yet, and repeats what points are promised for it. */
export function BillPayLandingScreen() {
  const navigation = useNavigation<NativeStackNavigationProp<BillPayRoutes>>();
  const dispatch = useAppDispatch();
  const { getItemPromoTagById } = useGetCashControlItemPromoTag();
  const promo = getItemPromoTagById('bill-pay')?.interstitialDetails;
  const billers = useGetBillersQuery({ userId: useAppSelector(selectUserId) });
  // With a promotion this is true at once, without waiting for the billers. Without one it takes a
  // loaded, empty list: while data is undefined the comparison gives false, so the introduction
  // doesn't flash up early.
  const isWanted = promo !== undefined || billers.data?.length === 0;
  // Two billers and no promotion give true. So does a failed request without data, which means an
  // error sends the customer on to BillPay instead of leaving an empty page.
  const isPassed = !billers.isLoading && !isWanted;
  useLoader({ isLoading: billers.isLoading && !isWanted, variant: 'opaque' });
  // Marks the call to action as seen on mount, whether or not the introduction ends up being
  // shown.
  useEffect(() => {
    dispatch(setBillPayCTASeen());
  }, [dispatch]);
  useLeadOn(isPassed, () => navigation.replace('BillPay'));
  // Has to stay below the hooks, which must run in the same order on every render. Nothing is
  // drawn while the billers load or the replacement is under way.
  if (!isWanted) return null;
  return (
    <CashIntroPage
      picture={require('../../../assets/images/crossSell/taxRefund.webp')}
      titleKey="billPayIntroTitle"
      subtitleKey="billPayIntroSubtitle"
      steps={STEPS}
      banner={
        promo?.promoBannerText ? (
          <CashControlPointsBanner text={promo.promoBannerText} testID={`${TEST_ID}-promo`} />
        ) : null
      }
      disclaimer={
        <CampaignDisclaimer
          disclaimer={promo?.disclaimer}
          event="CashControlFooterDisclaimerLink"
          testID={`${TEST_ID}-disclaimer`}
        />
      }
      buttons={
        <PrimaryButton
          onPress={() => navigation.replace('BillPay')}
          analytics={['BillPayInterstitialButton']}
          testID={TEST_ID}
        >
          {templateTs1('billPayIntroButton')}
        </PrimaryButton>
      }
      testID={TEST_ID}
    />
  );
}
