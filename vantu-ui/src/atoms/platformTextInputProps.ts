import type { ComponentProps } from 'react';
import type { TextInput } from 'react-native';

export type PlatformTextInputProps = ComponentProps<typeof TextInput>;
