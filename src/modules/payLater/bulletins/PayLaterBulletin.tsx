import { useState } from 'react';
import { Bulletin } from 'vantu-ui/molecules/cards/Bulletin';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PayLaterLoanWithSchedule } from '@/domain/payLater/endpoints';
import { findLoanBulletins } from './loanBulletins';
import '@/domain/payLater/strings';
import './strings';

interface PayLaterBulletinProps {
  loan: PayLaterLoanWithSchedule;
  /** Pays. A loan on which nothing can be paid has no use for it. */
  onPressCTA?: () => void;
}

/** Tells what is unusual about a loan: a refund, a pause, a missed payment. */
export function PayLaterBulletin({ loan, onPressCTA }: PayLaterBulletinProps) {
  const [isRefundDismissed, setIsRefundDismissed] = useState(false);
  return findLoanBulletins(loan, isRefundDismissed).map(({ name, icon, action }) => (
    <Bulletin
      key={name}
      header={templateTs1(`payLater${name}BulletinHeader`) ?? ''}
      subheader={templateTs1(`payLater${name}BulletinSubheader`)}
      icon={icon}
      product="Loans"
      {...(action === 'pay' && {
        buttonText: templateTs1('payLaterPayNowCTAText'),
        onPress: onPressCTA,
      })}
      onClose={action === 'close' ? () => setIsRefundDismissed(true) : undefined}
      analytics={['PayLaterL2Bulletin']}
      testID="paylater-L2-bulletin"
    />
  ));
}
