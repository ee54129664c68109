import type { IconName } from 'vantu-ui/icons/icons';
import type { BulletPlatterItem } from 'vantu-ui/organisms/interstitial/BulletPlatter';
import type { ValuePropItem } from 'vantu-ui/templates/interstitials/ValuePropGroup';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

export const VALUE_PROPS: ValuePropItem[] = [
  {
    id: 'value-prop-1',
    title: templateTs1('wirelessMarketingInterstitialValueProp1'),
    icon: { name: 'GenericCellular' },
  },
  {
    id: 'value-prop-2',
    title: templateTs1('wirelessMarketingInterstitialValueProp2'),
    icon: { name: 'GenericNoFees' },
  },
  {
    id: 'value-prop-3',
    title: templateTs1('wirelessMarketingInterstitialValueProp3'),
    icon: { name: 'GenericCheckCircle' },
  },
];

type PlanFeature = BulletPlatterItem & { title: string; icon: { name: IconName } };

/** What is in the plan. */
export const PLAN_FEATURES: PlanFeature[] = [
  {
    id: 'bullet-platter-1',
    testID: 'bullet-platter-1',
    title: templateTs1('wirelessMarketingInterstitialBulletPlatter1', { amountData: 'Unlimited' }),
    icon: { name: 'GenericInfinity' },
  },
  {
    id: 'bullet-platter-2',
    testID: 'bullet-platter-2',
    title: templateTs1('wirelessMarketingInterstitialBulletPlatter2'),
    icon: { name: 'GenericVideoStreaming' },
  },
  {
    id: 'bullet-platter-3',
    testID: 'bullet-platter-3',
    title: templateTs1('wirelessMarketingInterstitialBulletPlatter3', {
      amountHotspotData: '10GB',
    }),
    icon: { name: 'GenericHotspot' },
  },
  {
    id: 'bullet-platter-4',
    testID: 'bullet-platter-4',
    title: templateTs1('wirelessMarketingInterstitialBulletPlatter4', {
      amountRoamingData: 'Unlimited',
    }),
    icon: { name: 'GenericGlobe' },
  },
];

export const ESIM: ValuePropItem = {
  id: 'bottom-value-prop-group-item',
  title: templateTs1('wirelessMarketingInterstitialESimTitle'),
  subtitle: templateTs1('wirelessMarketingInterstitialESimSubtitle'),
  icon: { name: 'GenericCheckCircle' },
};
