/*
 * Shows the two activation buttons for offers and a decorated merchant tile. Both buttons read and
 * flip one flag, so pressing either changes the two together; the tile doesn't depend on it.
 */
import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { ActivatedBoostedButton, ActivatedButton } from '@/modules/rewards/offers/ActivatedButton';
import { DebitRewardsDecoratedTile } from '@/modules/rewards/offers/DebitRewardsDecoratedTile';
import { GallerySample } from './GallerySample';

/**
 * Maps a sample's label to the component it shows. The loop below names that component with a
 * capital, which JSX needs to treat it as a component and not as a built-in tag.
 */
const SWITCHES = { 'An offer': ActivatedButton, 'A boosted offer': ActivatedBoostedButton };

export function GalleryOffers() {
  const [isActivated, setIsActivated] = useState(true);
  return (
    <Box>
      {Object.entries(SWITCHES).map(([label, Switch]) => (
        <GallerySample key={label} label={label}>
          <Box flexDirection="row">
            <Switch
              isActivated={isActivated}
              onPress={() => setIsActivated(!isActivated)}
              testID="offer-switch"
            >
              {isActivated ? 'Turn off' : 'Activate'}
            </Switch>
          </Box>
        </GallerySample>
      ))}
      <GallerySample label="What a debit card would earn">
        <Box marginLeft="xl">
          <DebitRewardsDecoratedTile
            merchantName="Elm Street Pharmacy"
            logoUrl=""
            detail="5% cash back"
            note="With the debit card"
            TileDecoration={Coin}
            analytics={['Gallery']}
            testID="decorated-tile"
          />
        </Box>
      </GallerySample>
    </Box>
  );
}

/**
 * Handed to the tile as a component, not as an element, so the tile does the rendering.
 */
const Coin = () => (
  <CircleWell color="productPointsDark">
    <VANTUIcon name="GenericRewardsBadge" size="l" color="productPointsExtraLight" />
  </CircleWell>
);
