import { useHeaderHeight } from '@react-navigation/elements';
import { useRoute } from '@react-navigation/native';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { CardSectionSkeleton } from 'vantu-ui/templates/CardSectionSkeleton';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { ProfileMenu, type ProfileMenuItem } from '@/components/ProfileMenu';
import { useGetUserUserIdFeaturesQuery } from '@/core/bankingUser/bankingUsersApi';
import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { useScreenFocusTimer } from '@/core/monitoring/useScreenFocusTimer';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useProfileNavigation } from '../useProfileNavigation';
import { useUserCanSeeStatements, useUserCanSeeTaxDocuments } from './useUserCanSeeDocuments';
import './strings';

export type DocumentMenuItem = ProfileMenuItem & { isVisible: boolean };

interface DocumentMenuProps {
  items: DocumentMenuItem[];
  /** Said when there is no product to choose. */
  emptyText: string;
  testID: string;
}

/** The products whose papers the customer may see. */
export function DocumentMenu({ items, emptyText, testID }: DocumentMenuProps) {
  const { isLoading } = useLoadBankingFeatures();
  const visible = items.filter(({ isVisible }) => isVisible);
  return (
    <ScrollLayout headerHeight={useHeaderHeight()} testID={testID}>
      {isLoading ? (
        <CardSectionSkeleton numberOfCells={items.length} testID={`${testID}-skeleton`} />
      ) : (
        <Card marginTop="m">
          {visible.length > 0 ? (
            <ProfileMenu menuItems={visible} />
          ) : (
            <SmallCell leftColumnPrimaryLabel={emptyText} chevron={false} />
          )}
        </Card>
      )}
    </ScrollLayout>
  );
}

/** The checking account's switches, for whoever comes to a menu without passing the account screen. */
function useLoadBankingFeatures() {
  const userId = useAppSelector(selectUserId);
  const isBankingActive = useAppSelector(selectIsBankingActiveUser);
  return useGetUserUserIdFeaturesQuery({ userId }, { skip: !userId || !isBankingActive });
}

export function StatementsScreen() {
  const { navigate } = useProfileNavigation();
  const { canSeeProduct } = useUserCanSeeStatements();
  return (
    <DocumentMenu
      items={[
        {
          key: 'banking-statements',
          header: templateTs1('banking'),
          icon: 'ProductVantuCashAltVtwo',
          iconColor: 'productCashPrimary',
          onPress: () => navigate('StatementsBanking'),
          analytics: ['StatementsBanking'],
          isVisible: canSeeProduct.banking,
        },
        {
          key: 'invest-statements',
          header: templateTs1('invest'),
          icon: 'ProductInvest',
          iconColor: 'productInvestPrimary',
          onPress: () => navigate('StatementsInvest'),
          analytics: ['StatementsInvest'],
          isVisible: canSeeProduct.invest,
        },
      ]}
      emptyText={templateTs1('statementsNoStatementAvailableText')}
      testID="statements"
    />
  );
}

export function TaxDocumentProductSelectScreen() {
  useScreenFocusTimer(useRoute().name);
  const { navigate } = useProfileNavigation();
  const { canSeeProduct } = useUserCanSeeTaxDocuments();
  return (
    <DocumentMenu
      items={[
        {
          key: 'banking-documents',
          header: templateTs1('banking'),
          icon: 'ProductVantuCashAltVtwo',
          iconColor: 'productCashPrimary',
          onPress: () => navigate('TaxDocuments'),
          analytics: ['TaxDocumentsBanking'],
          isVisible: canSeeProduct.banking,
        },
        {
          key: 'invest-documents',
          header: templateTs1('invest'),
          icon: 'ProductInvest',
          iconColor: 'productInvestPrimary',
          onPress: () => navigate('InvestTaxDocuments'),
          analytics: ['TaxDocumentsInvest'],
          isVisible: canSeeProduct.invest,
        },
      ]}
      emptyText={templateTs1('taxDocumentsNoTaxDocumentsAvailableText')}
      testID="tax-document-products"
    />
  );
}
