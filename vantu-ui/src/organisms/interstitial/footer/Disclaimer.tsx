import { Text, type TextProps } from '../../../atoms/Text';

/** The small print above a page's buttons. */
export const Disclaimer = ({ testID, ...rest }: TextProps) => (
  <Text
    variant="title-xs-regular"
    color="contentTertiary"
    marginHorizontal="xxl"
    marginBottom="m"
    textAlign="center"
    {...rest}
    testID={`${testID}-footer-disclaimer`}
  />
);
