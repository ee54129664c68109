import { useEffect, useState } from 'react';
import { AnimatedBox } from '../../atoms/AnimatedBox';
import { Toast } from './Toast';
import { ToastPlace } from './ToastPlace';
import type { ToastRecord } from './toastRecord';
import { IN_AND_OUT, IsNewestToastContext } from './toastStack';

/** One toast of the stack, once its delay has passed. */
export function ToastComponent(props: ToastRecord) {
  const { delay = 0, currentIndex, toastsArrayLength, ...toast } = props;
  const { analytics = ['GenericToast'] } = toast;
  const [isDue, setIsDue] = useState(delay <= 0);
  useEffect(() => {
    const timer = setTimeout(() => setIsDue(true), delay);
    return () => clearTimeout(timer);
  }, [delay]);
  if (!isDue) return null;
  return (
    <AnimatedBox
      key={toast.id}
      entering={IN_AND_OUT}
      exiting={IN_AND_OUT}
      position="absolute"
      left={0}
      right={0}
      zIndex={currentIndex}
    >
      <IsNewestToastContext value={currentIndex === toastsArrayLength - 1}>
        <ToastPlace id={toast.id}>
          <Toast {...toast} analytics={analytics} testID="global-toast" />
        </ToastPlace>
      </IsNewestToastContext>
    </AnimatedBox>
  );
}
