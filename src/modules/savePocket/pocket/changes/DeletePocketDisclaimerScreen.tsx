import { PageTitle } from 'vantu-ui/molecules/CopyHeader';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

/** What deleting a goal brings about. */
export const DeletePocketDisclaimerScreen = () => (
  <ScrollLayout testID="delete-pocket-disclaimer">
    <PageTitle
      title={templateTs1('deletePocketDisclosuresHeader')}
      subtitle={templateTs1('deletePocketDisclosuresDescription')}
    />
  </ScrollLayout>
);
