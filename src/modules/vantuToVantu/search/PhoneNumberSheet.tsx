import type { Ref } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { toSentenceCase } from '@/core/format/text';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  isPayablePhoneNumber,
  toShownPhoneNumber,
} from '@/domain/vantuToVantu/directory/phoneNumbers';
import type { NonVantuContact } from '@/domain/vantuToVantu/endpoints';
import './strings';

interface PhoneNumberSheetProps {
  actionSheetRef: Ref<SheetHandle>;
  contact?: NonVantuContact;
  onPickNumber: (number: string) => void;
}

export const PhoneNumberSheet = ({
  contact,
  actionSheetRef,
  onPickNumber,
}: PhoneNumberSheetProps) => (
  <ActionSheet
    actionSheetRef={actionSheetRef}
    enableDynamicSizing
    headerText={templateTs1('phoneNumberSheetTitle')}
    headerSubText={contact?.display_name}
    analytics={['VantuToVantuPhoneNumberSheet']}
    testID="phone-number-sheet"
  >
    <Box paddingHorizontal="gutter" paddingBottom="l">
      {contact?.phone_numbers.map(({ label, number }, index, { length }) => {
        const isPayable = isPayablePhoneNumber(number);
        return (
          <SmallCell
            key={number}
            leftColumnPrimaryLabel={toShownPhoneNumber(number)}
            leftColumnSecondaryLabel={
              isPayable ? toSentenceCase(label) : templateTs1('phoneNumberNotPayableLabel')
            }
            disabled={!isPayable}
            chevron={isPayable}
            borderBottom={index < length - 1}
            onPress={() => onPickNumber(number)}
            analytics={['VantuToVantuPhoneNumberCell']}
            testID={`phone-number-sheet-${index}`}
          />
        );
      })}
    </Box>
  </ActionSheet>
);
