import { createContext, type ReactNode, useContext, useMemo } from 'react';

export interface E2ETestSwitches {
  isE2ETest: boolean;
  e2eDetoxPatchInlineLink: boolean;
  isUnitTest: boolean;
}

const E2ETestContext = createContext<E2ETestSwitches>({
  isE2ETest: false,
  e2eDetoxPatchInlineLink: false,
  isUnitTest: false,
});

export function E2ETestProvider(props: { value?: Partial<E2ETestSwitches>; children: ReactNode }) {
  const {
    isE2ETest = false,
    e2eDetoxPatchInlineLink = false,
    isUnitTest = false,
  } = props.value ?? {};
  const switches = useMemo(
    () => ({ isE2ETest, e2eDetoxPatchInlineLink, isUnitTest }),
    [isE2ETest, e2eDetoxPatchInlineLink, isUnitTest],
  );
  return <E2ETestContext value={switches}>{props.children}</E2ETestContext>;
}

export const useE2ETest = () => useContext(E2ETestContext);
