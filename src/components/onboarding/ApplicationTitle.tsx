import { useNavigationState, useRoute } from '@react-navigation/native';
import { createContext, type PropsWithChildren, useContext, useEffect, useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { NavigationPageIndicator } from 'vantu-ui/molecules/NavigationPageIndicator';
import type { ProductName } from 'vantu-ui/theme/productNames';

type Steps = Partial<Record<string, number>>;

/** What stands over the pages of an application. */
export interface ApplicationName {
  text: string;
  testID: string;
  /** One for each step. */
  bars?: {
    /** What this customer isn't asked; a page of such a step counts to the one before it. */
    skippedSteps?: number[];
    /** Where the application has more of them than pages so far. */
    totalSteps?: number;
    product?: ProductName;
    testID: string;
  };
}

interface Application {
  name?: ApplicationName;
  /** At which step each page stands; counted from 0. */
  steps: Steps;
  totalSteps: number;
  /** The bars of all headers move together, from the step shown last. */
  shown?: number;
  show: (step: number) => void;
}

const ApplicationContext = createContext<Application>({
  steps: {},
  totalSteps: 0,
  show: () => {},
});

type Props = PropsWithChildren<Pick<Application, 'name' | 'steps'>>;

/** Tells the pages of an application, and their headers, how far it has come. */
export function ApplicationProgress({ name, steps, children }: Props) {
  const [shown, show] = useState<number>();
  const { skippedSteps = [], totalSteps } = name?.bars ?? {};
  const count = countSteps(steps, skippedSteps);
  return (
    <ApplicationContext
      value={{ ...count, name, totalSteps: totalSteps ?? count.totalSteps, shown, show }}
    >
      {children}
    </ApplicationContext>
  );
}

export function countSteps(all: Steps, skipped: number[]) {
  const taken = [...new Set(Object.values(all))].filter(
    (step) => step !== undefined && !skipped.includes(step),
  );
  const steps: Steps = {};
  for (const [page, step] of Object.entries(all)) {
    if (step === undefined) continue;
    steps[page] = Math.max(0, taken.filter((other) => Number(other) <= step).length - 1);
  }
  return { steps, totalSteps: taken.length };
}

/** Where a page stands that draws its progress itself, as the sign-in does. */
export function useStepOf(page: string) {
  const { steps, totalSteps } = useContext(ApplicationContext);
  return { step: steps[page] ?? 0, totalSteps };
}

/** The name of the product, over how far the application has come where the page counts as a step. */
export function ApplicationTitle() {
  const { name, steps } = useContext(ApplicationContext);
  const route = useRoute();
  if (!name) return null;
  return (
    <Box alignItems="center">
      <Text
        accessibilityRole="header"
        variant="title-xs-regular-corvel"
        color="contentPrimary"
        numberOfLines={1}
        marginVertical="xs"
        testID={name.testID}
      >
        {name.text}
      </Text>
      {name.bars && steps[route.name] !== undefined ? (
        <Bars product={name.bars.product} testID={name.bars.testID} />
      ) : null}
    </Box>
  );
}

/** In milliseconds. The bars move once the next page has come to rest. */
const REST = 250;

function Bars(look: Pick<NonNullable<ApplicationName['bars']>, 'product' | 'testID'>) {
  const { steps, totalSteps, shown, show } = useContext(ApplicationContext);
  const openPage = useNavigationState(({ routes, index }) => routes[index]?.name ?? '');
  const step = steps[openPage];
  useEffect(() => {
    if (step === undefined || shown === step) return;
    const timer = setTimeout(() => show(step), REST);
    return () => clearTimeout(timer);
  }, [shown, step, show]);
  return (
    <NavigationPageIndicator {...look} totalSteps={totalSteps} currentStep={shown ?? step ?? 0} />
  );
}
