import { type ReactNode, useMemo, useState } from 'react';
import { PanResponder, StyleSheet } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { ThemedImage } from 'vantu-ui/atoms/ThemedImage';
import { IconButton } from 'vantu-ui/molecules/button/IconButton';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import type { Coordinates } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { Marker } from './Marker';
import { offsetOnMap, placeOnMap, zoomFor } from './mapGeometry';
import { mapPictureUrl, WIDEST_MAP } from './mapPictureUrl';
import './strings';

export type MapMarker = { id: string; coordinate: Coordinates; imageUrl: string };

type OffersMapProps = {
  /** The middle of the map. */
  coordinates: Coordinates;
  /** Degrees from top to bottom. */
  coordinateDelta: number;
  height: number;
  markers: MapMarker[];
  userLocation?: Coordinates;
  /** Lets the customer move the map, and tells where they have moved it. */
  onMove?: (center: Coordinates) => void;
  testID: string;
};

const STILL = { x: 0, y: 0 };
const DOT = 14;

/**
 * Places around the customer. It is made of still pictures, so that it needs no map library on any platform:
 * one is dragged along, and another takes its place where the finger leaves it.
 */
export function OffersMap(props: OffersMapProps) {
  const { coordinates, coordinateDelta, height, markers, userLocation, onMove, testID } = props;
  const [steps, setSteps] = useState(0);
  const [drag, setDrag] = useState(STILL);
  const zoom = zoomFor(height, coordinateDelta) + steps;
  const move = useLatestRef((offset: typeof STILL) => {
    setDrag(STILL);
    onMove?.(placeOnMap(coordinates, { x: -offset.x, y: -offset.y }, zoom));
  });
  const responder = useMemo(
    () =>
      PanResponder.create({
        onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.hypot(dx, dy) > 4,
        onPanResponderMove: (_, { dx, dy }) => setDrag({ x: dx, y: dy }),
        onPanResponderTerminationRequest: () => false,
        onPanResponderRelease: (_, { dx, dy }) => move.current({ x: dx, y: dy }),
        onPanResponderTerminate: () => setDrag(STILL),
      }),
    [move],
  );
  const placeOf = (place: Coordinates) => offsetOnMap(coordinates, place, zoom);
  const dot = userLocation && placeOf(userLocation);
  return (
    <Box
      {...(onMove && responder.panHandlers)}
      height={height}
      width="100%"
      maxWidth={WIDEST_MAP}
      alignSelf="center"
      overflow="hidden"
      backgroundColor="backgroundTertiary"
      testID={testID}
    >
      <Box
        aria-hidden
        pointerEvents="none"
        style={[
          StyleSheet.absoluteFill,
          { transform: [{ translateX: drag.x }, { translateY: drag.y }] },
        ]}
      >
        <Box style={StyleSheet.absoluteFill} alignItems="center">
          <ThemedImage
            source={{ uri: mapPictureUrl(coordinates, { height, zoom, hasPin: false }) }}
            width={WIDEST_MAP}
            height={height}
          />
        </Box>
        {dot ? (
          <Spot {...dot} height={height} drop={DOT / 2}>
            <Box
              width={DOT}
              height={DOT}
              borderRadius={DOT / 2}
              borderWidth={2}
              borderColor="white"
              backgroundColor="azure"
              testID={`${testID}-user`}
            />
          </Spot>
        ) : null}
        {markers.map(({ id, coordinate, imageUrl }) => (
          <Spot key={id} {...placeOf(coordinate)} height={height}>
            <Marker size="small" imageUrl={imageUrl} />
          </Spot>
        ))}
      </Box>
      {onMove ? (
        <Box position="absolute" right={12} top={12} gap="xs">
          <IconButton
            icon="GenericPlusSign"
            backgroundColor="backgroundSecondary"
            iconSize="sxl"
            accessibilityLabel={templateTs1('mapCloser')}
            onPress={() => setSteps(Math.min(steps + 1, 3))}
            testID={`${testID}-closer`}
          />
          <IconButton
            icon="GenericMinus"
            backgroundColor="backgroundSecondary"
            iconSize="sxl"
            accessibilityLabel={templateTs1('mapFarther')}
            onPress={() => setSteps(Math.max(steps - 1, -3))}
            testID={`${testID}-farther`}
          />
        </Box>
      ) : null}
    </Box>
  );
}

type SpotProps = {
  x: number;
  y: number;
  height: number;
  /** How far below the place its mark ends. */
  drop?: number;
  children: ReactNode;
};

/** Has a mark stand on its place. */
const Spot = ({ x, y, height, drop = 0, children }: SpotProps) => (
  <Box
    position="absolute"
    left={0}
    right={0}
    bottom={height / 2 - drop}
    alignItems="center"
    style={{ transform: [{ translateX: x }, { translateY: y }] }}
  >
    {children}
  </Box>
);
