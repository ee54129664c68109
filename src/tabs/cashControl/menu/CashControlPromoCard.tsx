/*
 * Draws one pressable card from its props, without state: image, title, then at most one further
 * line. That line says the item is unavailable or, if it is not disabled and has more than 0
 * points, how many points it earns.
 */
import type { ReactNode } from 'react';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Text } from 'vantu-ui/atoms/Text';
import { templateTs1 } from '@/core/strings/templateTs1';

type CashControlPromoCardProps = {
  image: ReactNode;
  header: string;
  disabled: boolean;
  onPress: () => void;
  side: 'left' | 'right';
  bonusPoints?: number;
  testID: string;
};

/** A way to send money, large enough to be found at a glance. */
export function CashControlPromoCard(props: CashControlPromoCardProps) {
  // Left out, bonusPoints counts as 0 and no points line appears.
  const { image, header, disabled, onPress, side, bonusPoints = 0, testID } = props;
  // disabled affects colours and text but not onPress, which stays in force. A disabled card with
  // 200 points shows "unavailable" and leaves out the 200.
  return (
    <PressableContainer
      flex={1}
      gap="s"
      padding="m"
      borderRadius={16}
      backgroundColor="backgroundSecondary"
      onPress={onPress}
      analytics={['CashControlPromoCard', { side }]}
      testID={testID}
    >
      {image}
      <Text variant="title-s-bold" color={disabled ? 'contentTertiary' : 'contentPrimary'}>
        {header}
      </Text>
      {disabled ? (
        <Text variant="title-xs-italic" color="contentTertiary">
          {templateTs1('unavailable')}
        </Text>
      ) : null}
      {!disabled && bonusPoints > 0 ? (
        <Text variant="title-xs-bold" color="productPointsPrimary" testID={`${testID}-points`}>
          {templateTs1('cashControlV2BonusPointsCapitalizedSubheader', { bonusPoints })}
        </Text>
      ) : null}
    </PressableContainer>
  );
}
