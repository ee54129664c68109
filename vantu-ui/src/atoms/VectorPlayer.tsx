import LottieView from 'lottie-react-native';

export const VectorPlayer = LottieView;
