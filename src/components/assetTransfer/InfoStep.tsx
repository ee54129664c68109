import { BulletText } from 'vantu-ui/molecules/BulletText';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/** What to know before the first order. */
export const InfoStep = () => (
  <>
    <BulletText text={templateTs1('assetTransferInfoPrice')} />
    <BulletText text={templateTs1('assetTransferInfoChange')} />
    <BulletText text={templateTs1('assetTransferInfoCard')} />
  </>
);
