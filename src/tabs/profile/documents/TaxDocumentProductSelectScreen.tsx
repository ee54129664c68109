import { useRoute } from '@react-navigation/native';
import { useScreenFocusTimer } from '@/core/hooks/useScreenFocusTimer';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useProfileNavigation } from '../useProfileNavigation';
import { DocumentMenu } from './DocumentMenu';
import { useUserCanSeeTaxDocuments } from './useUserCanSeeTaxDocuments';
import './strings';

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
