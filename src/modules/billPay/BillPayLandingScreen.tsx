import { useHeaderHeight } from '@react-navigation/elements';
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import type { IconName } from 'vantu-ui/icons/icons';
import { BulletPlatter } from 'vantu-ui/organisms/interstitial/BulletPlatter';
import { ButtonsContainer, PrimaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { LargeIcon } from 'vantu-ui/organisms/interstitial/LargeIcon';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import {
  CashControlBonusDetailsDisclaimer,
  CashControlPointsBanner,
} from '@/components/CashControlPointsBanner';
import { useAppDispatch } from '@/core/store/hooks';
import { setBillPayCTASeen } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetCashControlItemPromoTag } from '@/domain/cashControl/cashControlPromos';
import type { BillPayRoutes } from './routes';
import './strings';

const TEST_ID = 'bill-pay-intro';

const STEPS: [textKey: string, icon: IconName][] = [
  ['billPayIntroStep1', 'GenericPlusCircleLine'],
  ['billPayIntroStep2', 'GenericCalendar'],
  ['billPayIntroStep3', 'GenericCheckCircle'],
];

/** Introduces paying bills, and repeats what points are promised for it. */
export function BillPayLandingScreen() {
  const navigation = useNavigation<NativeStackNavigationProp<BillPayRoutes>>();
  const dispatch = useAppDispatch();
  const { getItemPromoTagById } = useGetCashControlItemPromoTag();
  const promo = getItemPromoTagById('bill-pay')?.interstitialDetails;
  useEffect(() => {
    dispatch(setBillPayCTASeen());
  }, [dispatch]);
  return (
    <ModularInterstitial
      product="Cash"
      headerHeight={useHeaderHeight()}
      Icon={<LargeIcon name="CashControlBillPay" containerHeight={160} testID={TEST_ID} />}
      Header={
        <Headline
          size="large"
          title={templateTs1('billPayIntroTitle')}
          subtitle={templateTs1('billPayIntroSubtitle')}
          testID={TEST_ID}
        />
      }
      Body={
        <>
          {promo?.promoBannerText ? (
            <CashControlPointsBanner text={promo.promoBannerText} testID={`${TEST_ID}-promo`} />
          ) : null}
          <BulletPlatter
            items={STEPS.map(([textKey, name]) => ({
              id: textKey,
              testID: textKey,
              title: templateTs1(textKey),
              icon: { name },
            }))}
            testID={`${TEST_ID}-steps`}
          />
        </>
      }
      Disclaimer={
        <CashControlBonusDetailsDisclaimer
          disclaimer={promo?.disclaimer}
          testID={`${TEST_ID}-disclaimer`}
        />
      }
      Footer={
        <ButtonsContainer>
          <PrimaryButton
            onPress={() => navigation.replace('BillPay')}
            analytics={['BillPayInterstitialButton']}
            testID={TEST_ID}
          >
            {templateTs1('billPayIntroButton')}
          </PrimaryButton>
        </ButtonsContainer>
      }
      testID={TEST_ID}
    />
  );
}
