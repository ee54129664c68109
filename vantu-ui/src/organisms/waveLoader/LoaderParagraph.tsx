import { Animated, StyleSheet } from 'react-native';
import { Text } from '../../atoms/Text';

const MARGIN = 56;

export const LoaderParagraph = (props: { text?: string; opacity: Animated.Value }) => (
  <Animated.View style={[StyleSheet.absoluteFill, styles.paragraph, { opacity: props.opacity }]}>
    <Text variant="title-3x-bold-corvel" color="contentPrimary" textAlign="center">
      {props.text}
    </Text>
  </Animated.View>
);

const styles = StyleSheet.create({
  paragraph: { justifyContent: 'center', paddingHorizontal: MARGIN },
});
