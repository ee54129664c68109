/** The field that screens use. */
export { BaseTextInput as TextInput } from './BaseTextInput';
