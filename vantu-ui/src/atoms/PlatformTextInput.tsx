import { TextInput } from 'react-native';
import type { PlatformTextInputProps } from './platformTextInputProps';

export const PlatformTextInput = (props: PlatformTextInputProps) => (
  <TextInput allowFontScaling={false} underlineColorAndroid="transparent" {...props} />
);
