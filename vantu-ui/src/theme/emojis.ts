import type { TextStyle } from 'react-native';
import { isAndroid, isIOS } from '../utils/platform';

const big: TextStyle = { fontSize: isAndroid ? 26 : 36 };
const small: TextStyle = { fontSize: isAndroid ? 22 : 28, ...(isIOS ? {} : { lineHeight: 24 }) };

export const EMOJIS = { emojiTextSizes: { big, small } };
