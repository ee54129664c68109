import { Share } from 'react-native';

/** The system's share sheet for a message, an address or a title. */
export const useShare = () => Share.share;
