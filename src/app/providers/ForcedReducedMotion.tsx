import { ReducedMotionConfig, ReduceMotion } from 'react-native-reanimated';

export const ForcedReducedMotion = () => <ReducedMotionConfig mode={ReduceMotion.Always} />;
