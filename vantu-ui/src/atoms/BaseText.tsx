export { Text as BaseText } from 'react-native';
