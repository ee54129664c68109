import { type ComponentProps, lazy, Suspense } from 'react';
import { VectorPlayer } from '../atoms/VectorPlayer';

const AnimatedVectorPlayer = lazy(() =>
  import('../atoms/AnimatedVectorPlayer').then((module) => ({
    default: module.AnimatedVectorPlayer,
  })),
);

export type VectorAnimationViewProps = ComponentProps<typeof VectorPlayer> & {
  /** Lets animated styles and properties drive the player. */
  useAnimatedView?: boolean;
};

export function VectorAnimationView(props: VectorAnimationViewProps) {
  const { useAnimatedView, ...player } = props;
  if (!useAnimatedView) return <VectorPlayer {...player} />;
  return (
    <Suspense fallback={null}>
      <AnimatedVectorPlayer {...player} />
    </Suspense>
  );
}
