import type { LottieViewProps } from 'lottie-react-native';
import type { AnimationItem } from 'lottie-web';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { type HostInstance, View } from 'react-native';
import { prefersReducedMotion } from '../motion/prefersReducedMotion';

/** What a vector animation can be told from outside. */
interface VectorPlayerHandle {
  play: () => void;
  pause: () => void;
  reset: () => void;
}

interface VectorPlayerProps extends LottieViewProps {
  ref?: Ref<VectorPlayerHandle>;
}

const FIT = { contain: 'xMidYMid meet', cover: 'xMidYMid slice', center: 'xMidYMid meet' };

export function VectorPlayer(props: VectorPlayerProps) {
  const {
    source,
    autoPlay = false,
    loop = true,
    speed = 1,
    progress,
    resizeMode,
    ref,
    onAnimationLoaded,
    onAnimationFinish,
    onAnimationFailure,
    style,
    testID,
  } = props;
  const box = useRef<HostInstance>(null);
  const player = useRef<AnimationItem>(null);

  const start = useEffectEvent((animation: AnimationItem) => {
    player.current = animation;
    onAnimationLoaded?.();
    animation.setSpeed(speed);
    animation.addEventListener('complete', () => finish());
    if (progress !== undefined) showProgress(animation, progress);
    else if (autoPlay && prefersReducedMotion()) {
      showProgress(animation, 1);
      finish();
    } else if (autoPlay) animation.play();
  });
  const finish = useEffectEvent(() => onAnimationFinish?.(false));
  const fail = useEffectEvent((error: unknown) => onAnimationFailure?.(String(error)));

  useEffect(() => {
    let isGone = false;
    let loading: AnimationItem | undefined;
    import('lottie-web/build/player/lottie_light')
      .then(({ default: lottie }) => {
        if (isGone) return;
        const animation = lottie.loadAnimation({
          container: box.current as unknown as Element,
          renderer: 'svg',
          autoplay: false,
          loop,
          rendererSettings: { preserveAspectRatio: FIT[resizeMode ?? 'contain'] },
          ...readSource(source),
        });
        loading = animation;
        animation.addEventListener('data_failed', () => fail('The animation could not be loaded'));
        if (animation.isLoaded) start(animation);
        else animation.addEventListener('DOMLoaded', () => start(animation));
      })
      .catch(fail);
    return () => {
      isGone = true;
      // An animation that has yet to load would play on beside the next.
      loading?.destroy();
      player.current = null;
    };
  }, [source, loop, resizeMode]);

  useEffect(() => {
    if (player.current && progress !== undefined) showProgress(player.current, progress);
  }, [progress]);

  useImperativeHandle(ref, () => ({
    play: () => player.current?.play(),
    pause: () => player.current?.pause(),
    reset: () => player.current?.goToAndStop(0, true),
  }));

  return <View ref={box} style={style} testID={testID} aria-hidden />;
}

/** The player changes the animation it is given, so each view hands it a copy of its own. */
function readSource(source: LottieViewProps['source']) {
  if (typeof source === 'string') return { path: source };
  if (typeof source === 'object' && 'uri' in source) return { path: source.uri };
  return { animationData: structuredClone(source) };
}

function showProgress(animation: AnimationItem, progress: number) {
  animation.goToAndStop(progress * (animation.totalFrames - 1), true);
}
