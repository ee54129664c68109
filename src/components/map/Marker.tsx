import { Ellipse, Path, Svg } from 'react-native-svg';
import { Box } from 'vantu-ui/atoms/Box';
import { ThemedImage } from 'vantu-ui/atoms/ThemedImage';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';

const SIZES = { small: { width: 20, height: 31 }, large: { width: 26, height: 42 } };

const PIN =
  'M0 13.0394C0 5.8597 5.8203 0 13 0C20.1797 0 26 5.8597 26 13.0394C26 17.1958 24.5132 21.2346 21.8082 24.3904L14.7707 32.6008C13.84 33.6867 12.16 33.6867 11.2293 32.6008L4.19179 24.3904C1.48683 21.2346 0 17.1958 0 13.0394Z';

export interface MarkerProps {
  size: keyof typeof SIZES;
  imageUrl: string;
  backgroundColor?: ColorKey;
}

/** A pin with a picture in its head, such as a merchant's logo. */
export function Marker({ size, imageUrl, backgroundColor = 'primaryA' }: MarkerProps) {
  const { width, height } = SIZES[size];
  const fill = useDesignTheme().colors[backgroundColor];
  return (
    <Box width={width} height={height}>
      <Svg width={width} height={height} viewBox="0 0 26 42">
        <Path d={PIN} fill={fill} />
        <Ellipse cx="12.9999" cy="38.9999" rx="2.16667" ry="2.16667" fill={fill} />
      </Svg>
      <Box
        position="absolute"
        top={0}
        width={width}
        height={width}
        alignItems="center"
        justifyContent="center"
      >
        <ThemedImage
          source={{ uri: imageUrl }}
          width={width - 2}
          height={width - 2}
          borderRadius={width / 2}
        />
      </Box>
    </Box>
  );
}
