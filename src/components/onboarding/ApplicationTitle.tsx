import { useNavigationState, useRoute } from '@react-navigation/native';
import { createContext, type PropsWithChildren, useContext, useEffect, useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { NavigationPageIndicator } from 'vantu-ui/molecules/NavigationPageIndicator';
import type { ProductName } from 'vantu-ui/theme/productNames';

/** At which step each page stands that counts; from 0. */
type Steps = Record<string, number | undefined>;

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

type Props = PropsWithChildren<{ name?: ApplicationName; steps: [page: string, step: number][] }>;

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

/** Each page's place among the steps that this customer takes. */
function countSteps(steps: Props['steps'], skipped: number[]) {
  const all = new Set(steps.map(([, step]) => step));
  const taken = [...all].filter((step) => !skipped.includes(step));
  const placeOf = (step: number) => taken.filter((other) => other <= step).length - 1;
  return {
    steps: Object.fromEntries(steps.map(([page, step]) => [page, Math.max(0, placeOf(step))])),
    totalSteps: taken.length,
  };
}

/** Where a page stands that draws its progress itself, as the sign-in does. */
export function useStepOf(page: string) {
  const { steps, totalSteps } = useContext(ApplicationContext);
  return { step: steps[page] ?? 0, totalSteps };
}

interface TitleProps {
  /** Where a page stands that isn't one of the application's own. */
  progress?: { step: number; totalSteps: number };
}

/** The name of the product, over how far the application has come where the page counts as a step. */
export function ApplicationTitle({ progress }: TitleProps) {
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
      {name.bars && progress ? (
        <NavigationPageIndicator
          product={name.bars.product}
          totalSteps={progress.totalSteps}
          currentStep={progress.step}
          testID={name.bars.testID}
        />
      ) : null}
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
