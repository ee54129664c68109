import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { useThemedWindowDimensions } from 'vantu-ui/hooks/useThemedWindowDimensions';
import { HeaderTitle } from 'vantu-ui/organisms/header/HeaderTitle';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { templateTs1 } from '@/core/strings/templateTs1';
import { placeNameOf } from './placeNameOf';
import type { Destination } from './routes';
import './strings';

/** Of the bar, what the title may take; next to that width, its end is cut off. */
const SHARE = 0.66;
const TOLERANCE = 8;

/** Says where the money goes. A state whose name is too long for that goes by its short code. */
export function GlobalTransferHeaderWithCountry({ destination }: { destination: Destination }) {
  const { width } = useThemedWindowDimensions();
  const { spacing } = useDesignTheme();
  const room = SHARE * (width - 2 * spacing.gutter);
  const { subdivision } = destination;
  const [tooLong, setTooLong] = useState<string>();
  const isTooLong = subdivision !== undefined && subdivision.code === tooLong;
  return (
    <Box
      onLayout={({ nativeEvent: { layout } }) => {
        if (layout.width > room - TOLERANCE) setTooLong(subdivision?.code);
      }}
    >
      <HeaderTitle
        subtitle={templateTs1('globalTransferQuoteHeaderSubtitle', {
          countryName: placeNameOf(
            isTooLong
              ? { ...destination, subdivision: { ...subdivision, name: shortCodeOf(subdivision) } }
              : destination,
          ),
        })}
      >
        {templateTs1('navigationGlobalTransferTitle')}
      </HeaderTitle>
    </Box>
  );
}

/** Without the country before it. */
const shortCodeOf = ({ code }: { code: string }) => code.slice(code.lastIndexOf('-') + 1);
