import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { selectInvestEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { InvestBeneficiary } from '@/domain/invest/endpoints';
import { useAddEditBeneficiaryMutation } from '@/domain/invest/investAccountApi';
import type { InvestNavigation } from '../routes';
import './strings';

interface Page {
  /** Its name in the log. */
  name: string;
  navigation: InvestNavigation;
}

/** Gives a function that saves all beneficiaries and goes back to them; after a failure the page stays as it is. */
export function useSaveBeneficiaries({ name, navigation }: Page) {
  const account_id = useAppSelector(selectInvestEnrollmentId);
  const [saveAll, { isLoading }] = useAddEditBeneficiaryMutation();
  const toast = useToast();

  const save = async (beneficiaries: InvestBeneficiary[], { isRemoval = false } = {}) => {
    if (!account_id) return;
    const { error } = await saveAll({ account_id, beneficiaries });
    if (error) {
      new EnhancedLogger({ namespace: name, teamTag: 'INVST' }).error(
        'Failed to update beneficiaries',
        { error, investAccountId: account_id, isRemoval, beneficiariesCount: beneficiaries.length },
      );
      return;
    }
    toast.show({
      header: templateTs1(isRemoval ? 'investRemoveBeneficiarySuccess' : 'investBeneficiarySaved'),
      product: 'Invest',
    });
    navigation.popTo('InvestBeneficiariesAndTrustedContact');
  };
  return { save, isLoading };
}
