/*
 * Shows a remote logo as a round image and changes to an icon in a circle when there is no address
 * or the image fails to load.
 */
import { useState } from 'react';
import { FasterImage } from 'vantu-ui/atoms/FasterImage';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { VANTU_THEME_CONFIG } from 'vantu-ui/theme/vantuThemeConfig';

const SIZE = VANTU_THEME_CONFIG.iconSize.sxl;

/** The logo of a company or fund, or the product's icon where there is none to show. */
export function InvestLogoWithFallback({ logoUrl, testID }: { logoUrl?: string; testID: string }) {
  const [hasFailed, setHasFailed] = useState(false);
  // An empty address is treated like a missing one, so no image is requested for it.
  if (!logoUrl || hasFailed) {
    return (
      <CircleWell color="productInvestPrimary" testID={`${testID}-fallback-circle-well`}>
        <VANTUIcon name="ProductInvest" size="l" color="productInvestExtraDark" />
      </CircleWell>
    );
  }
  // A radius of half the width turns a square image into a circle.
  return (
    <FasterImage
      source={{ url: logoUrl, cachePolicy: 'memory', borderRadius: SIZE.width / 2 }}
      style={SIZE}
      onError={() => setHasFailed(true)}
      testID={testID}
    />
  );
}
