/*
 * Shows inline dots and the loaders that cover the screen. The samples that call loader hooks are
 * components of their own below LoaderProvider, so the hooks run inside it. They differ in who
 * ends the loading: a fixed time, a state that counts down, or an explicit hide call.
 */
import { useState } from 'react';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { LoaderDots } from 'vantu-ui/molecules/LoaderDots';
import { LoaderProvider } from '@/core/loader/LoaderProvider';
import { useLoaderForMS } from '@/core/loader/useAsyncLoader';
import { type LoaderOptions, useLoader, useWaveLoader } from '@/core/loader/useLoader';
import { GallerySample } from './GallerySample';

const WAIT_MS = 3000;
const PAYING = { title: 'Sending your payment', subtitle: 'This takes a few seconds.' };

/**
 * The key becomes the button's text and part of its test ID, as in "loader-opaque". The
 * translucent entry is empty and so shows what the loader does without options.
 */
const SAMPLES: Record<string, LoaderOptions> = {
  transparent: { variant: 'transparent' },
  translucent: {},
  opaque: { variant: 'opaque', loadingText: PAYING },
  'with an icon': { variant: 'opaque', loadingText: PAYING, iconName: 'GenericCheckCircle' },
};

export const GalleryLoaders = () => (
  <LoaderProvider>
    <GallerySample label="Dots">
      <LoaderDots size={20} testID="dots" />
    </GallerySample>
    <GallerySample label="Dots in a colour">
      <LoaderDots size={32} variant="accentA" />
    </GallerySample>
    <GallerySample label="Full-screen loader, for three seconds">
      {Object.entries(SAMPLES).map(([name, options]) => (
        <LoaderSample key={name} name={name} options={options} />
      ))}
    </GallerySample>
    <GallerySample label="Two requests: opaque for one second, translucent for two">
      <TwoRequests />
    </GallerySample>
    <GallerySample label="Wave, for three seconds">
      <WaveSample />
    </GallerySample>
  </LoaderProvider>
);

/**
 * A component for each entry, since a hook can't be called inside the map callback.
 */
function LoaderSample({ name, options }: { name: string; options: LoaderOptions }) {
  const show = useLoaderForMS(WAIT_MS, options);
  return (
    <Button variant="secondary" onPress={show} testID={`loader-${name}`}>
      {name}
    </Button>
  );
}

/**
 * Two requests overlap: at 2 both are loading, at 1 only the one without a variant, at 0 neither.
 * This shows the loader passing from one request to the other.
 */
function TwoRequests() {
  const [seconds, setSeconds] = useState(0);
  const [presses, setPresses] = useState(0);
  useLoader({ isLoading: seconds === 2, variant: 'opaque' });
  useLoader({ isLoading: seconds > 0 });
  const start = () => {
    setPresses((count) => count + 1);
    setSeconds(2);
    // Both timers start at the press, so the second step comes one second after this one.
    setTimeout(() => setSeconds(1), 1000);
    setTimeout(() => setSeconds(0), 2000);
  };
  return (
    <>
      <Button onPress={start} testID="loader-two">
        Start both
      </Button>
      <Text variant="body-m-regular" testID="loader-presses">{`started ${presses} times`}</Text>
    </>
  );
}

function WaveSample() {
  const { showWaveLoader, hideWaveLoader } = useWaveLoader();
  const [outcome, setOutcome] = useState('');
  const apply = () => {
    showWaveLoader({
      color: 'productCashPrimary',
      loadingText: 'We’re looking at your application',
      finishedText: 'You’re approved!',
    });
    // The outcome is set in a callback given to hideWaveLoader, so the text appears when the
    // loader calls it and not directly when the timer fires.
    setTimeout(() => hideWaveLoader(() => setOutcome('approved')), WAIT_MS);
  };
  return (
    <>
      <Button onPress={apply} testID="wave">
        Apply
      </Button>
      <Text variant="body-m-regular" testID="wave-outcome">
        {outcome}
      </Text>
    </>
  );
}
