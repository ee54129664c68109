import { Text } from 'vantu-ui/atoms/Text';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import { eachInBoundary } from './Boundary';
import './strings';

/** Few customers need it; until its code comes, the words alone show. */
const SectionFailed = lazyScreen(
  () => import('./SectionFailed'),
  'SectionFailed',
  () => (
    <Text variant="title-s-bold" textAlign="center" marginBottom="m">
      {templateTs1('sectionFailedTitle')}
    </Text>
  ),
);

/** The cards of a page: where one can't be drawn, it says so in its place, and the others are there. */
export const Sections = eachInBoundary(SectionFailed);
