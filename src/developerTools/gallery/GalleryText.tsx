import { Text } from 'vantu-ui/atoms/Text';
import { type TextVariant, TYPOGRAPHY } from 'vantu-ui/theme/typography';
import { GallerySample } from './GallerySample';

export const GalleryText = () => (
  <>
    <GallerySample label="With emoji">
      <Text variant="title-m-bold">Welcome back 👋 your wages are in 💸</Text>
    </GallerySample>
    {(Object.keys(TYPOGRAPHY) as TextVariant[]).map((variant) => (
      <GallerySample key={variant} label={variant}>
        <Text variant={variant}>Paid on Friday, $1,234.50</Text>
      </GallerySample>
    ))}
  </>
);
