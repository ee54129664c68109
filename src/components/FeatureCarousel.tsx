import { type ImageSourcePropType, useWindowDimensions } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { ThemedImage } from 'vantu-ui/atoms/ThemedImage';
import { Carousel } from 'vantu-ui/molecules/carousel/Carousel';

export interface Feature {
  picture: ImageSourcePropType;
  title: string;
  text: string;
}

interface FeatureCarouselProps {
  features: readonly Feature[];
  titleFirst?: boolean;
  testID: string;
}

/** Tells what a product does, a page for each thing. */
export function FeatureCarousel({ features, titleFirst = false, testID }: FeatureCarouselProps) {
  const { width } = useWindowDimensions();
  return (
    <Carousel
      data={features}
      renderItem={({ item }) => <FeaturePage {...item} titleFirst={titleFirst} />}
      itemWidth={width}
      focusable
      singleAdvance
      includePagination
      getPaginationItemAccessibilityLabel={(index) => features[index]?.title ?? ''}
      testID={testID}
    />
  );
}

function FeaturePage({ picture, title, text, titleFirst }: Feature & { titleFirst: boolean }) {
  const image = <ThemedImage source={picture} width={180} height={180} aria-hidden />;
  return (
    <Box alignItems="center" paddingHorizontal="xxl" gap="m">
      {titleFirst ? null : image}
      <Text variant="title-l-bold-corvel" textAlign="center" accessibilityRole="header">
        {title}
      </Text>
      <Text variant="title-m-regular" color="contentSecondary" textAlign="center">
        {text}
      </Text>
      {titleFirst ? image : null}
    </Box>
  );
}
