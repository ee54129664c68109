import { BulletText } from 'vantu-ui/molecules/BulletText';
import { QuestionPage } from '@/components/QuestionPage';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

const STEPS = [
  templateTs1('wirelessCarrierLockInfoStep1'),
  templateTs1('wirelessCarrierLockInfoStep2'),
  templateTs1('wirelessCarrierLockInfoStep3'),
];

/** How customers find out whether their phone works with another carrier. */
export const CarrierLockInfoScreen = () => (
  <QuestionPage
    title={templateTs1('wirelessCarrierLockInfoTitle')}
    subtitle={templateTs1('wirelessCarrierLockInfoSubtitle')}
    testID="carrier-lock-info-screen"
  >
    {STEPS.map((text) => (
      <BulletText key={text} text={text} />
    ))}
  </QuestionPage>
);
