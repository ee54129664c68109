/*
 * Offers the products whose statements or tax documents can be opened, as a menu of links. Two
 * screens each build their items with a visibility flag from a products hook, and a shared
 * component turns the items and the hook's banking state into a skeleton, a failure card, a menu
 * or an empty text. Only the banking answer is waited for, and its failure doesn't hide the other
 * products.
 */
import { useRoute } from '@react-navigation/native';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { CardSectionSkeleton } from 'vantu-ui/templates/CardSectionSkeleton';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { ProfileMenu, type ProfileMenuItem } from '@/components/ProfileMenu';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { useScreenFocusTimer } from '@/core/monitoring/useScreenFocusTimer';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useProfileNavigation } from '../useProfileNavigation';
import {
  type DocumentProducts,
  useStatementProducts,
  useTaxDocumentProducts,
} from './documentProducts';
import './strings';

/**
 * The flag travels with the item, so a screen can list its products unconditionally and leave the
 * filtering to the menu.
 */
type DocumentMenuItem = ProfileMenuItem & { isVisible: boolean };

interface DocumentMenuProps {
  items: DocumentMenuItem[];
  /**
   * The menu itself reads only the two banking flags; the flags for single products have already
   * gone into the items.
   */
  products: DocumentProducts;
  /** Said when there is no product to choose. */
  emptyText: string;
  /** Said when nobody knows whether there is. */
  failedText: string;
  /**
   * Also the stem of other ids: 'statements' gives 'statements-skeleton' and 'statements-failed'.
   */
  testID: string;
}

/** The products whose papers the customer may see. */
function DocumentMenu({ items, products, emptyText, failedText, testID }: DocumentMenuProps) {
  // Failure is checked together with unknown, because a failed request may leave the answer
  // unknown and the skeleton would then never go away. If banking fails while invest is visible,
  // the failure card stands above a menu with invest in it.
  const { isBankingUnknown, hasBankingFailed } = products;
  // The skeleton counts all items and not these, since visibility isn't settled while banking is
  // unknown: three cells for statements, two for tax documents.
  const visible = items.filter(({ isVisible }) => isVisible);
  return (
    <ScrollLayout testID={testID}>
      {isBankingUnknown && !hasBankingFailed ? (
        <CardSectionSkeleton numberOfCells={items.length} testID={`${testID}-skeleton`} />
      ) : (
        <>
          {hasBankingFailed ? (
            <LoadFailedCard title={failedText} testID={`${testID}-failed`} />
          ) : null}
          {visible.length > 0 ? (
            <Card>
              <ProfileMenu menuItems={visible} />
            </Card>
          ) : null}
          {visible.length === 0 && !hasBankingFailed ? (
            <Card>
              <SmallCell leftColumnPrimaryLabel={emptyText} chevron={false} />
            </Card>
          ) : null}
        </>
      )}
    </ScrollLayout>
  );
}

/**
 * The same products object sets each item's visibility and gives the menu its banking state, so
 * the two come from one answer.
 */
export function StatementsScreen() {
  const { navigate } = useProfileNavigation();
  const products = useStatementProducts();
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
          isVisible: products.banking,
        },
        {
          key: 'crcd-statements',
          header: templateTs1('creditCard'),
          icon: 'CardCard',
          iconColor: 'productCreditCardPrimary',
          onPress: () => navigate('StatementsCreditCard'),
          analytics: ['StatementsCreditCard'],
          isVisible: products.creditCard,
        },
        {
          key: 'invest-statements',
          header: templateTs1('invest'),
          icon: 'ProductInvest',
          iconColor: 'productInvestPrimary',
          onPress: () => navigate('StatementsInvest'),
          analytics: ['StatementsInvest'],
          isVisible: products.invest,
        },
      ]}
      products={products}
      emptyText={templateTs1('statementsNoStatementAvailableText')}
      failedText={templateTs1('statementsOfCheckingFailed')}
      testID="statements"
    />
  );
}

/**
 * Asks a hook of its own instead of the one for statements, so a product can appear in one menu
 * and be absent from the other. There is no credit card item here.
 */
export function TaxDocumentProductSelectScreen() {
  useScreenFocusTimer(useRoute().name);
  const { navigate } = useProfileNavigation();
  const products = useTaxDocumentProducts();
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
          isVisible: products.banking,
        },
        {
          key: 'invest-documents',
          header: templateTs1('invest'),
          icon: 'ProductInvest',
          iconColor: 'productInvestPrimary',
          onPress: () => navigate('InvestTaxDocuments'),
          analytics: ['TaxDocumentsInvest'],
          isVisible: products.invest,
        },
      ]}
      products={products}
      emptyText={templateTs1('taxDocumentsNoTaxDocumentsAvailableText')}
      failedText={templateTs1('taxDocumentsOfCheckingFailed')}
      testID="tax-document-products"
    />
  );
}
