import type { StaticScreenProps } from '@react-navigation/native';
import { SourceSelector } from '@/components/keypad/SourceSelector';
import { AmountStep } from './AmountStep';
import type { MailACheckRoutes } from './routes';

type Props = StaticScreenProps<MailACheckRoutes['MailACheckAmountV2']>;

export const MailACheckAmountV2Screen = ({ route }: Props) => (
  <AmountStep
    isEdit={route.params?.isEdit}
    renderAccounts={({ pocket }) => (
      <SourceSelector direction="from" account={pocket} testID="mail-a-check-pocket" />
    )}
  />
);
