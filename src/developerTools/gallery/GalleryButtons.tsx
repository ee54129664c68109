import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { ACCEPTS_COLOR } from 'vantu-ui/molecules/button/buttonColorRules';
import { IconButton } from 'vantu-ui/molecules/button/IconButton';
import { BUTTON_COLORS, type ButtonVariant } from 'vantu-ui/theme/buttons/buttonColors';
import { GallerySample } from './GallerySample';

const VARIANTS: ButtonVariant[] = ['primary', 'secondary', 'tertiary', 'banner'];
const LONG_LABEL = 'Continue with the account that ends in 4826 and pay on Friday';
const ignore = () => {};

export function GalleryButtons() {
  const [presses, setPresses] = useState(0);
  const press = () => setPresses((current) => current + 1);
  return (
    <>
      <GallerySample label="States">
        <Button onPress={press} analytics={['GalleryButton']} testID="button">
          Continue
        </Button>
        <Button onPress={press} disabled testID="button-disabled">
          Disabled
        </Button>
        <Button onPress={press} loading testID="button-loading">
          Loading
        </Button>
        <Button onPress={press} skeleton testID="button-skeleton">
          Skeleton
        </Button>
        <Text variant="body-m-regular" testID="button-presses">{`pressed ${presses} times`}</Text>
      </GallerySample>
      <GallerySample label="Long label, icons, a label in its own colour">
        <Button onPress={ignore}>{LONG_LABEL}</Button>
        <Button onPress={ignore} variant="secondary" leadingIcon="GenericInfo">
          With an icon
        </Button>
        <Button onPress={ignore} color="white">
          <Text color="accentADark">Own colour</Text>
        </Button>
      </GallerySample>
      <GallerySample label="Small">
        <Box flexDirection="row" gap="xs">
          {VARIANTS.map((variant) => (
            <Button key={variant} size="small" variant={variant} onPress={ignore}>
              {variant}
            </Button>
          ))}
        </Box>
        <Box flexDirection="row" gap="xs">
          <Button size="small" loading onPress={ignore}>
            Pay
          </Button>
          <Button size="small" skeleton>
            Pay
          </Button>
        </Box>
      </GallerySample>
      <GallerySample label="Icon buttons">
        <Box flexDirection="row" gap="s" alignItems="center">
          <IconButton
            icon="GenericClose"
            iconSize="l"
            accessibilityLabel="Close"
            onPress={ignore}
          />
          <IconButton
            icon="GenericQrCode"
            backgroundColor="backgroundSecondary"
            borderColor="borderPrimary"
            accessibilityLabel="Show code"
            onPress={ignore}
          />
        </Box>
      </GallerySample>
      <ButtonColors />
    </>
  );
}

const LOOKS = ['at rest', 'loading', 'disabled'];

function ButtonColors() {
  const [look, setLook] = useState(LOOKS[0]);
  return (
    <>
      <GallerySample label="Every colour, as it looks">
        <Box flexDirection="row" gap="xs">
          {LOOKS.map((name) => (
            <Button
              key={name}
              size="small"
              variant={name === look ? 'primary' : 'secondary'}
              onPress={() => setLook(name)}
            >
              {name}
            </Button>
          ))}
        </Box>
      </GallerySample>
      {VARIANTS.map((variant) => (
        <GallerySample key={variant} label={`${variant}, in every colour it takes`}>
          <Box flexDirection="row" flexWrap="wrap" gap="xs">
            {BUTTON_COLORS.filter(ACCEPTS_COLOR[variant]).map((color) => (
              <Button
                key={color}
                variant={variant}
                color={color}
                loading={look === 'loading'}
                disabled={look === 'disabled'}
                onPress={ignore}
              >
                {color}
              </Button>
            ))}
          </Box>
        </GallerySample>
      ))}
    </>
  );
}
