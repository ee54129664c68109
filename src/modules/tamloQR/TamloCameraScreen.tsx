import { useIsFocused } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { useCheckCameraPermissionOnForeground } from '@/components/camera/useCheckCameraPermission';
import { useAppSelector } from '@/core/store/hooks';
import { selectTamloStatus } from '@/domain/wallet/tamloSlice';
import { CardPaymentPicker } from './payment/CardPaymentPicker';
import { PaymentMethodSheet } from './payment/PaymentMethodSheet';
import { usePaymentCard } from './payment/usePaymentCard';
import { useStartTamloSession } from './payment/useStartTamloSession';
import { CameraViewport } from './scan/CameraViewport';
import { TamloQRCodeScanner } from './scan/TamloQRCodeScanner';
import { useQrScanStep } from './scan/useQrScanStep';
import type { TamloScreenProps } from './TamloScreen';

/** The camera until a register's code is read; from then on the payment, in the place of the code. */
export function TamloCameraScreen({ navigation }: Pick<TamloScreenProps, 'navigation'>) {
  useCheckCameraPermissionOnForeground();
  const isFocused = useIsFocused();
  const status = useAppSelector(selectTamloStatus);
  const { hasCode, isForeignCode, onRead } = useQrScanStep();
  const { cards, card, pickCard } = usePaymentCard();
  const startSession = useStartTamloSession();
  const { actionSheetRef, openSheet, closeSheet } = useSheet();
  return (
    <Box flex={1}>
      {!hasCode && isFocused ? <CameraViewport onRead={onRead} /> : null}
      <Box style={StyleSheet.absoluteFill} pointerEvents="box-none">
        <TamloQRCodeScanner
          status={status}
          isForeignCode={isForeignCode}
          viewportNode={
            hasCode ? (
              <CardPaymentPicker
                card={card}
                tamloStatus={status}
                navigation={navigation}
                onPress={() => card && startSession(card.card_id)}
                onPressPaymentMethod={openSheet}
              />
            ) : undefined
          }
        />
      </Box>
      <PaymentMethodSheet
        actionSheetRef={actionSheetRef}
        cards={cards}
        selectedCard={card}
        onChangeSelectedCard={({ card_id }) => {
          pickCard(card_id);
          closeSheet();
        }}
      />
    </Box>
  );
}
