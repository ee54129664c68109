/*
 * Builds the lists of points for the three replacement reasons. makePointsList takes a title key
 * and pairs of text key and test id, and returns a component without props, which is the form the
 * reason screens accept. Texts are looked up at render, from the table that './strings' fills when
 * it is imported.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { BulletText } from 'vantu-ui/molecules/BulletText';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isAndroid, isIOS } from '@/platform/os';
import './strings';

/** The texts that name the wallet of the customer's phone have one key for each. */
const ofPlatform = (key: string) =>
  `${key}${isAndroid() ? 'Android' : isIOS() ? 'Ios' : 'Default'}`;

interface Points {
  title: string;
  /**
   * The pairs are shown in this order. The text key is also the React key, so it must not occur
   * twice in one list.
   */
  points: readonly (readonly [key: string, testID: string])[];
}

/**
 * Called at module load and not during a render, so each list stays the same component and React
 * doesn't remount it. A plain key wins over the phone's own one, and a point with neither text
 * becomes an empty bullet.
 */
const makePointsList =
  ({ title, points }: Points) =>
  () => (
    <Box paddingHorizontal="s">
      <Text
        variant="title-m-bold"
        color="contentPrimary"
        accessibilityRole="header"
        marginBottom="m"
      >
        {templateTs1(title)}
      </Text>
      {points.map(([key, testID]) => (
        <BulletText
          key={key}
          text={templateTs1(key) ?? templateTs1(ofPlatform(key)) ?? ''}
          testId={testID}
        />
      ))}
    </Box>
  );

/**
 * Bullet three has no text under its plain key: on an iPhone the lookup goes on to
 * 'replaceDamagedCardSubheaderBulletThreeIos'.
 */
export const ReplaceDamagedCardPointsList = makePointsList({
  title: 'replaceDamagedCardSubheaderThingsToKeepInMind',
  points: [
    ['replaceDamagedCardSubheaderBulletOne', 'bullet-replace-damaged-card-subheader-one'],
    ['replaceDamagedCardSubheaderBulletTwo', 'bullet-replace-damaged-card-subheader-two'],
    ['replaceDamagedCardSubheaderBulletThree', 'bullet-replace-damaged-card-subheader-three'],
    ['replaceDamagedCardSubheaderBulletFour', 'bullet-replace-damaged-card-subheader-four'],
  ],
});

export const ReplaceMissingCardPointsList = makePointsList({
  title: 'replaceMissingCardSubheaderWhatHappensNext',
  points: [
    ['replaceMissingCardSubheaderBulletOne', 'bullet-replace-missing-card-subheader-one'],
    ['replaceMissingCardSubheaderBulletTwo', 'bullet-replace-missing-card-subheader-two'],
    ['replaceMissingCardSubheaderBulletThree', 'bullet-replace-missing-card-subheader-three'],
    ['replaceMissingCardSubheaderBulletFour', 'bullet-replace-missing-card-subheader-four'],
  ],
});

/**
 * Here bullet four, not three, is the one whose text depends on the phone.
 */
export const ReplaceStolenCardPointsList = makePointsList({
  title: 'replaceStolenCardSubheaderWhatHappensNext',
  points: [
    ['replaceStolenCardSubheaderBulletOne', 'bullet-replace-stolen-card-subheader-one'],
    ['replaceStolenCardSubheaderBulletTwo', 'bullet-replace-stolen-card-subheader-two'],
    ['replaceStolenCardSubheaderBulletThree', 'bullet-replace-stolen-card-subheader-three'],
    ['replaceStolenCardSubheaderBulletFour', 'bullet-replace-stolen-card-subheader-four'],
    ['replaceStolenCardSubheaderBulletFive', 'bullet-replace-stolen-card-subheader-five'],
  ],
});
