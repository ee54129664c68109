import { type ComponentType, useEffect, useState } from 'react';
import { BankCardError } from '@/components/productCards/ProductCard';
import { baseLogger } from '@/core/logger/baseLogger';
import { afterFirstScreen } from '@/core/navigation/firstScreen';
import { type LoadableScreen, loadableScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';

type ProductLook = {
  /** Key of the product's name. */
  eyebrow: string;
  /** As tall as the card. */
  Skeleton: ComponentType;
};

/** A part of the home screen whose code comes after the balance; a product's card has its `look`. */
export function lazySection(load: () => Promise<ComponentType>, product?: ProductLook) {
  const section = loadableScreen<object>(() => afterFirstScreen().then(load));
  return () => <LazilyLoadedSection section={section} product={product} />;
}

const logger = baseLogger.extend('Lazy Section');

type LazilyLoadedSectionProps = {
  section: LoadableScreen<object>;
  /** Absent for what the page can do without: it then comes when it can. */
  product?: ProductLook;
};

function LazilyLoadedSection({ section, product }: LazilyLoadedSectionProps) {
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
