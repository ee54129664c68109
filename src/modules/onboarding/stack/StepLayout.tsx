/*
 * Wraps an onboarding screen and decides what the hardware back button does there, by the kind of
 * header and by the place in the stack. It draws nothing of its own. Handling is on only while the
 * screen is focused, since screens further down can stay mounted.
 */
import { useIsFocused } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { useHardwareBack } from 'vantu-ui/overlay/useHardwareBack';
import { useExitOnboarding } from '@/domain/onboarding/useExitOnboarding';
import {
  IN_BANKING,
  isAfterCode,
  type OnboardingHeader,
  type Place,
  useOnboardingGoBack,
} from './onboardingHeaders';

/**
 * Kinds of header on which the hardware button goes back, or asks first.
 */
const STEPS: OnboardingHeader[] = ['beforeFrontDoor', 'frontDoor', 'step'];

type Props = PropsWithChildren<{ place: Place; header: OnboardingHeader }>;

/** Lets the phone's back button do what the header's does, and ask where that one is missing. */
export function StepLayout({ place, header, children }: Props) {
  const { goBack } = useOnboardingGoBack();
  const { showOnboardingExitSpeedbump } = useExitOnboarding();
  const isStep = STEPS.includes(header);
  const isWaiting = header === 'start';
  useHardwareBack(useIsFocused() && (isStep || isWaiting), () => {
    // Handled on purpose without an action: while something is set up there's no way back.
    if (isWaiting) return;
    // Right above the phone code screen going back would end at a code already used, so the exit
    // question comes instead.
    if (isAfterCode(place)) showOnboardingExitSpeedbump(IN_BANKING);
    else goBack(place);
  });
  return children;
}
