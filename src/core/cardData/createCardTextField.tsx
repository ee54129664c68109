import { Text } from 'vantu-ui/atoms/Text';
import { isNonProdWithWiremockPort } from '@/core/settings/environment';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CardFieldProps } from '@/platform/cardVault/CardFieldProps';
import { nativeCardField } from '@/platform/cardVault/nativeCardField';
import { StandInCardField } from './StandInCardField';
import type { VgsFormField, VgsService } from './vgsService';
import './strings';

/** A field whose text goes from the vault's software to one back end. */
export function createCardTextField(service: VgsService, name: VgsFormField) {
  const NativeField = nativeCardField(service, name);
  if (NativeField) return NativeField;
  return (props: CardFieldProps) =>
    isNonProdWithWiremockPort() ? (
      <StandInCardField {...props} service={service} name={name} />
    ) : (
      <Text variant="title-xs-regular" color="contentTertiary" testID={props.testID}>
        {templateTs1('cardFieldUnavailable')}
      </Text>
    );
}
