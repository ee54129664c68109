/*
 * Holds the stage of an add-money transfer and pairs each ending with what the customer gets to
 * see. Completion closes the sheet and hands the transfer on, a failure is logged and as a rule
 * explained in the error modal, and a refusal opens the modal without touching the stage.
 * `usePartialDebitDialog` receives this hook's result and also moves the stage through the plain
 * setter, so both work on one state.
 */
import { useState } from 'react';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { showErrorModal } from '@/core/app/appSlice';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useAppDispatch } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TransferType } from '@/domain/transfers/accounts/transferTypes';
import { logTransferFailure } from '@/domain/transfers/execution/logTransferFailure';
import type { Transfer } from '@/domain/transfers/execution/Transfer';
import { TransferStage } from '@/domain/transfers/execution/TransferStage';
import type { TransferRuleResult } from '@/domain/transfers/rules/runRules';
import { isDebitAFTPartialAuthError } from '@/domain/transfers/rules/transferErrors';
import { explainAddMoneyError } from './explainAddMoneyError';
import './strings';

const logger = new EnhancedLogger({ namespace: 'Add Money', teamTag: 'MONEY' });

export type AddMoneyOptions = {
  /** Without both accounts there is none. */
  transfer?: Transfer;
  rules: TransferRuleResult;
  product: ProductName;
  openSheet: () => void;
  closeSheet: () => void;
  clearAmount: () => void;
  onAdded: (transfer: Transfer, transferType: TransferType) => void;
};

/** How far the money has come, and the ways in which that ends. */
export function useAddMoneyStage({ rules, product, closeSheet, onAdded }: AddMoneyOptions) {
  const dispatch = useAppDispatch();
  const [stage, setStage] = useState<TransferStage>(TransferStage.Initial);
  return {
    stage,
    setStage,
    complete(added: Transfer, transferType: TransferType) {
      setStage(TransferStage.Completed);
      closeSheet();
      onAdded(added, transferType);
    },
    /** Says what the rules have against it. */
    refuse() {
      // The rule's own reason is used only if it is marked for display; otherwise the general
      // subheader below stands in for it.
      const reason = !rules.allow && rules.display ? rules.reason : undefined;
      dispatch(
        showErrorModal({
          headerText: templateTs1('addMoneyRefusedHeader'),
          subheaderText: reason ?? templateTs1('addMoneyRefusedSubHeader'),
          product,
        }),
      );
    },
    fail(failed: Transfer, error: unknown) {
      // The stage becomes Failed even when only a part was authorized. `askAbout` in
      // `usePartialDebitDialog` sets PartialAFT, so it has to run after this, or the dialog would
      // be hidden again.
      setStage(TransferStage.Failed);
      logTransferFailure(failed, error, { logger });
      // A part that is allowed is asked about instead.
      if (isDebitAFTPartialAuthError(error)) return;
      dispatch(showErrorModal(explainAddMoneyError(error, product)));
    },
    /** Something that it takes is missing. */
    startAnew() {
      setStage(TransferStage.Initial);
      dispatch(showErrorModal());
    },
  };
}
