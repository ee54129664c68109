import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell, type CircleWellSize } from 'vantu-ui/molecules/CircleWell';
import type { ColorKey } from 'vantu-ui/theme/colors';
import type { IconSize } from 'vantu-ui/theme/iconSizes';
import { ImageIcon } from './ImageIcon';

interface InvestLogoProps {
  logoUrl?: string;
  iconSize?: IconSize;
  borderRadius?: number;
  wellColor?: ColorKey;
  iconColor?: ColorKey;
  fallbackCircleWellSize?: CircleWellSize;
  fallbackIconSize?: IconSize;
  testID: string;
}

/** The logo of what can be invested in; without one, the sign of investing. */
export const InvestLogoWithFallback = (props: InvestLogoProps) => (
  <ImageIcon
    imgSourceUri={props.logoUrl}
    size={props.iconSize ?? 'sxl'}
    borderRadius={props.borderRadius ?? 18}
    LoadFailComponent={
      <InvestIcon
        wellColor={props.wellColor}
        iconColor={props.iconColor}
        circleWellSize={props.fallbackCircleWellSize}
        iconSize={props.fallbackIconSize}
        testID={`${props.testID}-fallback`}
      />
    }
    testID={props.testID}
  />
);

interface InvestIconProps {
  wellColor?: ColorKey;
  iconColor?: ColorKey;
  circleWellSize?: CircleWellSize;
  iconSize?: IconSize;
  testID: string;
}

export const InvestIcon = (props: InvestIconProps) => (
  <CircleWell
    color={props.wellColor ?? 'productInvestPrimary'}
    size={props.circleWellSize}
    testID={`${props.testID}-circle-well`}
  >
    <VANTUIcon
      name="ProductInvest"
      size={props.iconSize ?? 'sxl'}
      color={props.iconColor ?? 'productInvestExtraDark'}
      testID={`${props.testID}-cell-icon`}
    />
  </CircleWell>
);
