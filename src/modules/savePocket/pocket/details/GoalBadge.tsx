/*
 * Chooses what fills a goal's badge from the pocket alone: the icon in its config, drawn in the
 * config's colour, or a text emoji where there is no config.
 */
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { getCircleWellColorFromId, getIconFromId } from '@/components/accountIcons/GoalIcon';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { BankingPocket } from '@/domain/banking/endpoints';
import '@/domain/banking/pockets/strings';

const EMOJI_SIZE = 20;

/** A goal's picture on its own colour. */
export function GoalBadge({ pocket }: { pocket: BankingPocket }) {
  const { pocket_icon_config: config, pocket_emoji: emoji } = pocket;
  // A config wins over an emoji, so a pocket with both shows its icon. An empty emoji string gives
  // way to the default one too.
  if (!config) {
    return (
      <Text fontSize={EMOJI_SIZE} aria-hidden>
        {emoji || templateTs1('defaultPocketEmoji')}
      </Text>
    );
  }
  return (
    <VANTUIcon
      name={getIconFromId(config.icon) ?? 'GoalsTarget'}
      color={getCircleWellColorFromId(config.color)}
      size="l"
      testID="save-pocket-badge"
    />
  );
}
