import { type ComponentType, useEffect, useState } from 'react';
import { baseLogger } from '@/core/logger/baseLogger';
import type { LoadableScreen } from '@/core/navigation/loadableScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import { BankCardError } from './BankCardError';

const logger = baseLogger.extend('Lazy Card');

export type LazyCardLook = {
  /** Key of the product's name. */
  eyebrow: string;
  /** As tall as the card. */
  Skeleton: ComponentType;
};

type LazilyLoadedCardProps = LazyCardLook & { card: LoadableScreen<object> };

export function LazilyLoadedCard({ card, eyebrow, Skeleton }: LazilyLoadedCardProps) {
  const [Card, setCard] = useState(() => card.component);
  const [hasFailed, setHasFailed] = useState(false);
  useEffect(() => {
    if (hasFailed) return;
    card.load().then(
      (loaded) => setCard(() => loaded),
      (error) => {
        logger.error('Unable to load a card', { error, eyebrow });
        setHasFailed(true);
      },
    );
  }, [card, eyebrow, hasFailed]);

  if (Card) return <Card />;
  if (!hasFailed) return <Skeleton />;
  return (
    <BankCardError
      eyebrow={templateTs1(eyebrow) ?? ''}
      bodyHeader={templateTs1('bankCardErrorTitle')}
      bodyText={templateTs1('bankCardErrorBody')}
      onRetry={() => setHasFailed(false)}
      testID={`${eyebrow}-card-error`}
    />
  );
}
