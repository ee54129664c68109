/*
 * Shows the customer's details in one card and, for some customers, income and employment in a
 * second. Hooks build the items; the screen decides which cards appear and owns the one dialog
 * that both name rows open. A failed record replaces both cards, while the dialog stays mounted
 * beside them.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { ConfirmDialogModal } from '@/core/dialogs/ConfirmDialog';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { useModal } from '@/core/hooks/useModal';
import { useScreenFocusTimer } from '@/core/monitoring/useScreenFocusTimer';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useNavigateToSupportChat } from '@/domain/supportChat/firstScreen';
import type { ProfileRoutes } from '../routes';
import { DetailsCard, DetailsFailed } from './DetailsCard';
import { useIncomeEmploymentList } from './useIncomeEmploymentList';
import { usePersonalRecord } from './usePersonalRecord';
import { useProfileDetailsList } from './useProfileDetailsList';
import './strings';

type Props = NativeStackScreenProps<ProfileRoutes, 'ProfileDetails'>;

export function ProfileDetailsScreen({ route, navigation }: Props) {
  const nameDialog = useModal();
  // Picks the body text of the shared dialog. It is set at each opening, so the value left from
  // the last one does not matter.
  const [isLegalName, setIsLegalName] = useState(false);
  // The outer call runs during render and returns the press handler, so each row gets a handler
  // with its own flag.
  const openNameDialog = (isLegal: boolean) => () => {
    setIsLegalName(isLegal);
    nameDialog.open();
  };
  const navigateToSupportChat = useNavigateToSupportChat();
  const record = usePersonalRecord();
  const details = useProfileDetailsList({
    record,
    navigation,
    openLegalNameDialog: openNameDialog(true),
    openPreferredNameDialog: openNameDialog(false),
  });
  const income = useIncomeEmploymentList(navigation);
  const isIncomeEnabled = useBooleanFlag('employment-income-section-enabled');
  // Besides the flag and one of the two products, at least one item must be visible. A card holder
  // without an invest account whose income is unknown has both items hidden, so no heading stands
  // over an empty card.
  const hasIncome =
    isIncomeEnabled &&
    (income.isInvestUser || income.isCreditCardUser) &&
    income.items.some(({ isHidden }) => !isHidden);
  useScreenFocusTimer(route.name);

  return (
    <ScrollLayout testID="profile-details">
      {record.hasFailed ? (
        <DetailsFailed />
      ) : (
        <>
          <DetailsCard items={details} testID="personal-details" />
          {hasIncome ? (
            <>
              <SectionTitle
                size="tiny"
                title={templateTs1('profileDetailsIncomeEmploymentHeader')}
                testID="income-employment"
              />
              <DetailsCard items={income.items} testID="income-employment-details" />
            </>
          ) : null}
        </>
      )}
      <ConfirmDialogModal
        isVisible={nameDialog.isVisible}
        icon="AccountSupport"
        header={templateTs1('profileDetailsModalTitle')}
        primaryBody={
          isLegalName
            ? templateTs1('profileDetailsLegalNameSubTitle')
            : templateTs1('profileDetailsModalSubTitle')
        }
        confirmButtonText={templateTs1('contactSupport')}
        onConfirmPress={() => {
          // Closed before leaving, so that the dialog is not still open when the customer returns
          // from the chat.
          nameDialog.close();
          navigateToSupportChat('PROFILE_DETAILS');
        }}
        cancelButtonText={templateTs1('cancel')}
        onCancelPress={nameDialog.close}
        testID="preferred-name-dialog"
      />
    </ScrollLayout>
  );
}
