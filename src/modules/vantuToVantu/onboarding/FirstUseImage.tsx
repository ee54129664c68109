import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { FasterImage } from 'vantu-ui/atoms/FasterImage';
import { getStaticResourceUrl } from '@/core/assets/staticAssets';
import { PeopleIllustration } from './PeopleIllustration';

const SIZE = { width: 368, height: 300 };

/** Comes from the web host; a drawing of the same height stands in when it doesn't. */
export function FirstUseImage() {
  const [hasFailed, setHasFailed] = useState(false);
  if (hasFailed) return <PeopleIllustration height={SIZE.height} />;
  return (
    <Box alignItems="center" overflow="hidden" aria-hidden>
      <FasterImage
        source={{ url: getStaticResourceUrl('vantu-to-vantu-ftux') }}
        style={SIZE}
        onError={() => setHasFailed(true)}
      />
    </Box>
  );
}
