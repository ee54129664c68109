import { Spacer } from 'vantu-ui/atoms/Spacer';
import { PageTitle } from 'vantu-ui/molecules/CopyHeader';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { CheckPicture } from './CheckPicture';

interface BankNumbersInfoPageProps {
  title: string;
  subtitle: string;
  testID: string;
  layoutTestID: string;
  backgroundColor?: ColorKey;
}

/** Shows where the numbers of an account are printed. */
export function BankNumbersInfoPage(props: BankNumbersInfoPageProps) {
  const { title, subtitle, testID, layoutTestID, backgroundColor } = props;
  return (
    <ScrollLayout backgroundColor={backgroundColor} testID={layoutTestID}>
      <Spacer vertical="m" />
      <PageTitle title={title} subtitle={subtitle} testID={`${testID}-header`} />
      <CheckPicture testID={`${testID}-image`} />
    </ScrollLayout>
  );
}
