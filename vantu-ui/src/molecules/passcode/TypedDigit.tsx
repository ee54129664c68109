import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { useGlide } from '../../motion/useGlide';
import { ANIMATION_CONFIG, DEBOUNCE_MS } from '../../theme/pincode';
import { PasscodeBox, type PasscodeLook } from './PasscodeBox';

/** A digit that turns into a diamond a moment after it was typed. */
export function TypedDigit({ digit, ...look }: PasscodeLook & { digit: string }) {
  const [isSettled, setSettled] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(true), DEBOUNCE_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <>
      <PasscodeLabel {...look} value={digit} />
      <PasscodeFilled {...look} isFocused={isSettled} />
    </>
  );
}

/** A digit just typed: it can be read for a moment, then fades. */
function PasscodeLabel({ value, ...look }: PasscodeLook & { value: string }) {
  const from = overlayOpacity(look.translucent);
  const opacity = useGlide(value ? 0 : from, {
    durationMs: ANIMATION_CONFIG.duration,
    delayMs: DEBOUNCE_MS,
    from,
  });
  return (
    <PasscodeOverlay {...look} variant="filled" opacity={opacity}>
      <Text variant="title-l-bold">{value.charAt(0)}</Text>
    </PasscodeOverlay>
  );
}

interface PasscodeFilledProps extends PasscodeLook {
  isFocused: boolean;
}

/** The diamond that stands for a typed digit: it fades in and goes at once. */
function PasscodeFilled({ isFocused, ...look }: PasscodeFilledProps) {
  const opacity = useGlide(isFocused ? overlayOpacity(look.translucent) : 0, {
    durationMs: isFocused ? ANIMATION_CONFIG.duration : 0,
    from: 0,
  });
  return (
    <PasscodeOverlay {...look} variant="masked" opacity={opacity}>
      <Diamond />
    </PasscodeOverlay>
  );
}

/** What lies behind a translucent entry also shows a little through its digits. */
const overlayOpacity = (translucent?: boolean) => (translucent ? 0.65 : 1);

interface PasscodeOverlayProps extends PasscodeLook {
  opacity: Animated.Value;
  variant: 'filled' | 'masked';
  children: ReactNode;
}

/** Lies exactly over its box and leaves the touches to it. */
const PasscodeOverlay = ({ opacity, ...box }: PasscodeOverlayProps) => (
  <Animated.View style={[StyleSheet.absoluteFill, styles.untouchable, { opacity }]}>
    <PasscodeBox {...box} width="100%" height="100%" />
  </Animated.View>
);

const SIDE = 14;

/** All border: a surface would vanish for people who set colors of their own. */
const Diamond = () => (
  <Box
    width={SIDE}
    height={SIDE}
    borderWidth={SIDE / 2}
    borderColor="backgroundSecondary"
    style={{ transform: [{ rotate: '45deg' }] }}
  />
);

const styles = StyleSheet.create({ untouchable: { pointerEvents: 'none' } });
