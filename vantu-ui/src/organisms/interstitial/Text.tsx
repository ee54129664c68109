import { Text as KitText, type TextProps } from '../../atoms/Text';

/** A paragraph of a page. */
export const Text = ({ testID, ...rest }: TextProps) => (
  <KitText
    variant="title-m-regular"
    color="contentSecondary"
    marginHorizontal="xxl"
    marginVertical="s"
    {...rest}
    testID={`${testID}-body-text`}
  />
);
