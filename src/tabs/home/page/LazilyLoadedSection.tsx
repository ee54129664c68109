import { type ComponentType, useEffect, useState } from 'react';
import { BankCardError } from '@/components/productCards/BankCardError';
import { baseLogger } from '@/core/logger/baseLogger';
import type { LoadableScreen } from '@/core/navigation/loadableScreen';
import { templateTs1 } from '@/core/strings/templateTs1';

const logger = baseLogger.extend('Lazy Section');

export type ProductLook = {
  /** Key of the product's name. */
  eyebrow: string;
  /** As tall as the card. */
  Skeleton: ComponentType;
};

type LazilyLoadedSectionProps = {
  section: LoadableScreen<object>;
  /** Absent for what the page can do without: it then comes when it can. */
  product?: ProductLook;
};

export function LazilyLoadedSection({ section, product }: LazilyLoadedSectionProps) {
  const [Section, setSection] = useState(() => section.component);
  const [hasFailed, setHasFailed] = useState(false);
  useEffect(() => {
    if (hasFailed) return;
    section.load().then(
      (loaded) => setSection(() => loaded),
      (error) => {
        logger.error('Unable to load a part of the home screen', { error });
        setHasFailed(true);
      },
    );
  }, [section, hasFailed]);

  if (Section) return <Section />;
  if (!product) return null;
  const { eyebrow, Skeleton } = product;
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
