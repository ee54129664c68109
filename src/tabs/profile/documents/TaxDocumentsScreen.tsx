import { useRoute } from '@react-navigation/native';
import { useScreenFocusTimer } from '@/core/hooks/useScreenFocusTimer';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetTaxDocumentsQuery } from '@/domain/documents/bankingTaxDocumentsApi';
import { TaxDocumentsPage } from './TaxDocumentsPage';

export function TaxDocumentsScreen() {
  useScreenFocusTimer(useRoute().name);
  const userId = useAppSelector(selectUserId);
  const query = useGetTaxDocumentsQuery({ userId }, { refetchOnMountOrArgChange: true });
  return <TaxDocumentsPage query={query} testID="tax-documents" />;
}
