import { useState } from 'react';
import { AnimatedBox } from 'vantu-ui/atoms/AnimatedBox';
import { Box } from 'vantu-ui/atoms/Box';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SegmentedControl } from 'vantu-ui/molecules/SegmentedControl';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import { CardFreezeBulletinAnimationWrapper } from '@/components/cards/freeze/freezeAnimations';
import { useHasComeToRest } from '@/core/hooks/useHasComeToRest';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CreditCardCard, CreditCardCardType } from '@/domain/creditCard/endpoints';
import { isWeb } from '@/platform/os';
import { CreditCardTracker } from '../tracker/CreditCardTracker';
import { CreditCardFrozenBanner } from './CreditCardFrozenBanner';
import { CreditCardPhysicalCard } from './CreditCardPhysicalCard';
import { CreditCardVirtualCard } from './CreditCardVirtualCard';
import { MoreSettings } from './MoreSettings';
import './strings';

const VIRTUAL = 1;
/** The physical card comes from the left, the virtual one from the right. */
const ENTERING = [-40, 40].map((translateX) => ({ opacity: 0, translateX, durationMs: 300 }));

interface CardsProps {
  physicalCard?: CreditCardCard;
  virtualCard?: CreditCardCard;
  cardType?: CreditCardCardType;
  initialIndex?: number;
}

/** The physical card, and beside it the virtual one where there is one. */
export function Cards({ physicalCard, virtualCard, cardType, initialIndex = 0 }: CardsProps) {
  const [chosenIndex, setIndex] = useState(initialIndex);
  const index = !virtualCard ? 0 : physicalCard ? chosenIndex : VIRTUAL;
  const hasComeToRest = useHasComeToRest();
  return (
    <>
      <CreditCardTracker onViewVirtualCard={virtualCard && (() => setIndex(VIRTUAL))} />
      {physicalCard && virtualCard ? (
        <Box marginBottom="l">
          <SegmentedControl
            options={[templateTs1('creditCardPhysicalTab'), templateTs1('creditCardVirtualTab')]}
            selectedIndex={index}
            onOptionChange={setIndex}
            analytics={['CreditCardDetailsChangeTab']}
            testID="credit-card-details-tabs"
          />
        </Box>
      ) : null}
      <AnimatedBox
        key={index}
        entering={ENTERING[index]}
        disabledEntering={!hasComeToRest || isWeb()}
        disabledExiting
      >
        {index === VIRTUAL && virtualCard ? (
          <CreditCardVirtualCard card={virtualCard} cardType={cardType} />
        ) : physicalCard ? (
          <CreditCardPhysicalCard card={physicalCard} cardType={cardType} />
        ) : (
          <Card testID="credit-card-details-none">
            <ListMessage
              title={templateTs1('creditCardDetailsNone')}
              text={templateTs1('creditCardDetailsNoneText')}
            />
          </Card>
        )}
      </AnimatedBox>
      {/* Below the switch, which stays under the customer's finger. */}
      {index !== VIRTUAL && physicalCard?.frozen ? (
        <CardFreezeBulletinAnimationWrapper enabled={hasComeToRest}>
          <CreditCardFrozenBanner cardType={cardType} />
        </CardFreezeBulletinAnimationWrapper>
      ) : null}
      <MoreSettings />
    </>
  );
}
