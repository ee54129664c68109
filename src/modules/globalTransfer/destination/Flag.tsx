import type { IconSize } from 'vantu-ui/theme/iconSizes';
import { ImageIcon } from '@/components/marketData/ImageIcon';
import { Emoji } from '@/core/layout/Emoji';

interface FlagProps {
  flag?: string;
  emoji: string;
  size?: IconSize;
  testID: string;
}

/** A country's flag, round; its emoji where the picture can't be had. */
export const Flag = ({ flag, emoji, size = 'withoutContainer', testID }: FlagProps) => (
  <ImageIcon
    imgSourceUri={flag}
    size={size}
    borderRadius={100}
    LoadFailComponent={<Emoji emoji={emoji} size="small" aria-hidden testID={testID} />}
  />
);
