import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { TextInput } from 'vantu-ui/molecules/textInput/TextInput';
import { Dialog, DialogTitle } from 'vantu-ui/organisms/dialog/Dialog';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { useModal } from '@/core/hooks/useModal';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useBankingCommandRenameLoanMutation } from '@/domain/banking/commands/pocketCommands';
import type { LoanPocket } from '@/domain/loans/endpoints';
import { LoanManageCell } from './LoanManageCell';
import './strings';

/** Shows a loan's name, and lets the customer change it. */
export function LoanName({ loan }: { loan: LoanPocket }) {
  const { isVisible, open, close } = useModal();
  return (
    <>
      <Card variant="flat" marginTop="m">
        <LoanManageCell pocket={loan} onPress={open} testID="loan-name" />
      </Card>
      <Dialog
        visible={isVisible}
        accessibilityLabel={templateTs1('loanNameTitle')}
        product="Loans"
        onCloseButton={close}
        closeButtonAnalytics={['LoanNameClose']}
        testID="loan-name-dialog"
      >
        {/* Starts anew each time it opens. */}
        {isVisible ? <NameForm loan={loan} onDone={close} /> : null}
      </Dialog>
    </>
  );
}

const LONGEST_NAME = 40;

function NameForm({ loan, onDone }: { loan: LoanPocket; onDone: () => void }) {
  const [name, setName] = useState(loan.name);
  const [rename, { isLoading }] = useBankingCommandRenameLoanMutation();
  const toast = useToast();
  const runAlone = useOneAtATime();
  const pocket_name = name.trim();
  const isNew = pocket_name !== '' && pocket_name !== loan.name;
  const save = () =>
    runAlone(async () => {
      if (!isNew) return;
      const { error } = await rename({ pocket_id: loan.pocket_id, pocket_name });
      // The error modal tells the customer, and needs the place.
      onDone();
      if (error) return;
      toast.show({ header: templateTs1('loanNameSaved'), product: 'Loans' });
    });
  return (
    <Box gap="m" paddingTop="m">
      <DialogTitle>{templateTs1('loanNameTitle')}</DialogTitle>
      <TextInput
        label={templateTs1('posLoanLoanName')}
        value={name}
        onChangeText={setName}
        onEnterKeyPress={save}
        maxLength={LONGEST_NAME}
        autoFocusWithDelay
        tooltip={templateTs1('loanNameHint')}
        product="Loans"
        testID="loan-name-input"
      />
      <Button
        color="productLoans"
        disabled={!isNew}
        loading={isLoading}
        onPress={save}
        analytics={['LoanNameSave']}
        testID="loan-name-save"
      >
        {templateTs1('loanNameSave')}
      </Button>
    </Box>
  );
}
