import { useAccessibilityFocus } from '../../accessibility/useAccessibilityFocus';
import { HeadingBox } from '../../atoms/HeadingBox';
import { Text } from '../../atoms/Text';
import type { ColorKey } from '../../theme/colors';
import { isWeb } from '../../utils/platform';

interface HeaderProductTitleProps {
  title?: string;
  subtitle?: string;
  subtitleColor?: ColorKey;
}

/** The large title of a product's second-level screens. */
export function HeaderProductTitle(props: HeaderProductTitleProps) {
  const { title, subtitle, subtitleColor = 'contentSecondary' } = props;
  const ref = useAccessibilityFocus({ disabled: !isWeb });
  return (
    <HeadingBox ref={ref}>
      <Text
        variant="title-xl-bold"
        color="contentPrimary"
        numberOfLines={1}
        testID="nav-header-product-title"
      >
        {title}
      </Text>
      {subtitle ? (
        <Text
          variant="title-s-regular"
          color={subtitleColor}
          paddingTop="tiny"
          testID="nav-header-product-subtitle"
        >
          {subtitle}
        </Text>
      ) : null}
    </HeadingBox>
  );
}
