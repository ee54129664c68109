import { useHeaderHeight } from '@react-navigation/elements';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Button } from 'vantu-ui/molecules/button/Button';
import { CopyHeader } from 'vantu-ui/molecules/CopyHeader';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { Layout } from 'vantu-ui/templates/Layout';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { ProfileRoutes } from '../routes';
import { UsernameControllerTextInput } from './UsernameControllerTextInput';
import { useUsernameForm } from './useUsernameForm';
import './strings';

type Props = NativeStackScreenProps<ProfileRoutes, 'ChangeUsername'>;

export function ChangeUsernameScreen({ route, navigation }: Props) {
  const headerHeight = useHeaderHeight();
  const toast = useToast();
  const { control, formState, setValue, submit } = useUsernameForm(route.params.username, () => {
    navigation.popToTop();
    toast.show({ header: templateTs1('usernameUpdated'), product: 'Brand' });
  });
  return (
    <Layout
      headerHeight={headerHeight}
      footer={
        <Button
          color="productBrand"
          disabled={!formState.isValid}
          loading={formState.isSubmitting}
          analytics={['ChangeUsernameSubmitButton']}
          onPress={() => void submit()}
          testID="change-username-button"
        >
          {templateTs1('confirm')}
        </Button>
      }
      testID="change-username"
    >
      <CopyHeader
        title={templateTs1('changeUsernameTitle')}
        subtitle={templateTs1('changeUsernameSubtitle')}
        titleVariant="title-xl-bold-corvel"
        subtitleVariant="body-m-regular"
      />
      <UsernameControllerTextInput
        control={control}
        name="username"
        label={templateTs1('username')}
        autoFocusWithDelay
        onClearPress={() => setValue('username', '', { shouldValidate: true })}
        onEnterKeyPress={() => void submit()}
        testID="change-username-input"
      />
    </Layout>
  );
}
