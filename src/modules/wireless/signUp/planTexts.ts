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

/** What is in the plan. */
export const PLAN_FEATURES = [
  {
    id: 'bullet-platter-1',
    testID: 'bullet-platter-1',
    title: templateTs1('wirelessMarketingInterstitialBulletPlatter1', { amountData: 'Unlimited' }),
    icon: 'GenericInfinity',
  },
  {
    id: 'bullet-platter-2',
    testID: 'bullet-platter-2',
    title: templateTs1('wirelessMarketingInterstitialBulletPlatter2'),
    icon: 'GenericVideoStreaming',
  },
  {
    id: 'bullet-platter-3',
    testID: 'bullet-platter-3',
    title: templateTs1('wirelessMarketingInterstitialBulletPlatter3', {
      amountHotspotData: '10GB',
    }),
    icon: 'GenericHotspot',
  },
  {
    id: 'bullet-platter-4',
    testID: 'bullet-platter-4',
    title: templateTs1('wirelessMarketingInterstitialBulletPlatter4', {
      amountRoamingData: 'Unlimited',
    }),
    icon: 'GenericGlobe',
  },
] as const;
