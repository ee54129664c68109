import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import Checkmark from 'vantu-ui/atoms/Checkmark';
import { GallerySample } from './GallerySample';

const VARIANTS = ['radio', 'box', 'isolated'] as const;

export function GalleryCheckmarks() {
  const [selected, setSelected] = useState(true);
  return VARIANTS.map((variant) => (
    <GallerySample key={variant} label={variant}>
      <Box flexDirection="row" gap="m">
        <Checkmark
          variant={variant}
          selected={selected}
          onChange={setSelected}
          analytics={['Gallery']}
          accessibilityLabel={variant}
          testID={variant}
        />
        <Checkmark
          variant={variant}
          selected={!selected}
          onChange={(value) => setSelected(!value)}
          analytics={['Gallery']}
          product="Invest"
          accessibilityLabel={`Other ${variant}`}
        />
      </Box>
    </GallerySample>
  ));
}
