/*
 * Draws the members of a pocket, as the store has them, as up to three overlapping circles with an
 * initial each, and adds a text that counts the rest. To a screen reader the circles are one
 * image, whose label joins the first names of all members, also of those not drawn.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectMembers } from '@/domain/banking/pockets/pocketSettingsSelectors';
import '../strings';

/**
 * Taken by position in the list, not by member, so a member's colour changes with the order.
 */
const COLORS = ['accentE', 'accentD', 'accentC', 'accentB', 'accentA'] as const;
const SHOWN = 3;
const OVERLAP = 12;

/** Who shares a pocket, by their initials. */
export function MembersDisplay({ pocketId = '' }: { pocketId?: string }) {
  const userId = useAppSelector(selectUserId);
  const members = useAppSelector(selectMembers(userId, pocketId));
  // Five members give 2, which the text shows; three or fewer give zero or less, and the text is
  // left out.
  const more = members.length - SHOWN;
  return (
    <Box flexDirection="row" alignItems="center" testID="members-display">
      <Box
        flexDirection="row"
        accessible
        role="img"
        aria-label={templateTs1('sharedPocketMembersLabel', {
          names: members.flatMap(({ first_name }) => first_name || []).join(', '),
        })}
      >
        {members.slice(0, SHOWN).map(({ user_id, first_name }, index) => (
          <CircleWell
            key={user_id}
            size="xl"
            color={COLORS[index % COLORS.length]}
            style={index > 0 && { marginLeft: -OVERLAP }}
            testID={`members-display-${user_id}`}
          >
            <Text variant="title-xs-bold" color="accentAExtraDark">
              {first_name?.charAt(0)}
            </Text>
          </CircleWell>
        ))}
      </Box>
      {more > 0 ? (
        <Text variant="title-xs-medium" color="contentSecondary" marginLeft="xs">
          {templateTs1('sharedPocketAdditionalMembersText', { length: String(more) })}
        </Text>
      ) : null}
    </Box>
  );
}
