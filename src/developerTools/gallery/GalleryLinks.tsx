/*
 * Shows links on their own and within a sentence, next to a box that comes and goes. One flag
 * drives both the toggle's label and the box, and the two enabled inline links flip it too.
 */
import { useState } from 'react';
import { AnimatedBox } from 'vantu-ui/atoms/AnimatedBox';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Link } from 'vantu-ui/atoms/Link';
import { Text } from 'vantu-ui/atoms/Text';
import { GallerySample } from './GallerySample';

export function GalleryLinks() {
  const [isShown, setShown] = useState(true);
  // Flips the value seen by this render, so the next press needs the render that follows.
  const press = () => setShown(!isShown);
  // A false flag removes the box from the tree instead of hiding it. The explicit {' '} pieces
  // keep the spaces that JSX drops at line ends.
  return (
    <>
      <GallerySample label="Links">
        <Link label={isShown ? 'Hide the box' : 'Show the box'} onPress={press} testID="toggle" />
        <Link label="In a product's colour" product="Invest" variant="title-s-medium" />
        <Link label="Disabled" disabled />
      </GallerySample>
      <GallerySample label="Box that fades in and out">
        {isShown && (
          <AnimatedBox backgroundColor="backgroundTertiary" padding="m" testID="animated-box">
            <Text>Here I am</Text>
          </AnimatedBox>
        )}
      </GallerySample>
      <GallerySample label="In running text">
        <Text variant="body-s-regular">
          By going on you agree to our <InlineLink onPress={press}>terms of use</InlineLink>, our{' '}
          <InlineLink onPress={press} weight="bold" underline={false} color="accentA">
            privacy policy
          </InlineLink>{' '}
          and <InlineLink disabled>nothing else</InlineLink>.
        </Text>
      </GallerySample>
    </>
  );
}
