import { Picture } from 'vantu-ui/atoms/Picture';
import { Text } from 'vantu-ui/atoms/Text';
import { useThemedWindowDimensions } from 'vantu-ui/hooks/useThemedWindowDimensions';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { Carousel } from 'vantu-ui/molecules/carousel/Carousel';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { getMimeType } from '@/components/checkDeposit/getMimeType';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

interface RdcPhotosSectionProps {
  frontCheckBase64?: string;
  backCheckBase64?: string;
}

/** Both sides of a check, or nothing when one of them can't be shown. */
export function RdcPhotosSection({ frontCheckBase64, backCheckBase64 }: RdcPhotosSectionProps) {
  const { spacing } = useDesignTheme();
  const { width } = useThemedWindowDimensions();
  const front = toImageUri(frontCheckBase64);
  const back = toImageUri(backCheckBase64);
  if (!front || !back) return null;
  const photos = [
    {
      id: 'front-check-image',
      uri: front,
      title: templateTs1('transactionDetailsRdcFrontPhotoTitle'),
    },
    {
      id: 'back-check-image',
      uri: back,
      title: templateTs1('transactionDetailsRdcBackPhotoTitle'),
    },
  ];
  return (
    <>
      <SectionTitle
        size="big"
        title={templateTs1('transactionDetailsPhotosHeader')}
        testID="rdc-photos"
      />
      <Carousel
        data={photos}
        height={215}
        focusable
        itemWidth={width - 2 * spacing.gutter}
        marginBottom="l"
        renderItem={({ item: { id, uri, title } }) => (
          <Card flex={1} paddingTop="s" marginBottom="none" testID={id}>
            <Picture
              source={{ uri }}
              resizeMode="stretch"
              style={{ height: 164, borderRadius: 4 }}
              accessibilityLabel={title}
            />
            <Text variant="title-s-bold" marginTop="xs" aria-hidden>
              {title}
            </Text>
          </Card>
        )}
        testID="rdc-photos"
      />
    </>
  );
}

function toImageUri(base64?: string) {
  const type = getMimeType(base64);
  return type && `data:${type};base64,${base64}`;
}
