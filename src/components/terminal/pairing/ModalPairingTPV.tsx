import { StyleSheet } from 'react-native';
import { check3DPng } from '@/assets/illustrations/illustrations';
import { searchingPicture } from '@/assets/terminal/pictures';
import { TPVPairingStatus } from '@/domain/sales/cardReader';
import type { PairingStatus } from '@/state/terminal/pairingState';
import { useTranslation } from '@/texts/TranslationProvider';
import { CustomModal } from '../../modals/CustomModal';
import { gridUnits } from '../../tokens/gridUnits';
import { TypographyLegacy } from '../../typography/TypographyLegacy';
import { ModalPicture } from '../ModalPicture';
import { TerminalErrorText } from '../TerminalErrorText';

interface ModalPairingTPVProps {
  tpvDetails: PairingStatus;
  visible: boolean;
  leftAction: () => void;
  rightAction: () => void;
}

export function ModalPairingTPV({ tpvDetails: { status, detail }, visible, ...actions }: ModalPairingTPVProps) {
  const { t } = useTranslation();
  const { terminalCard, tpvInformation } = t.restock;
  const isConnecting = status === TPVPairingStatus.CONNECTING;
  const isPaired = status === TPVPairingStatus.SUCCESS;

  if (isConnecting) {
    return (
      <CustomModal visible={visible} label={terminalCard.pairing} style={styles.card}>
        <TypographyLegacy.H3 role="heading" style={styles.title}>
          {terminalCard.pairing}
        </TypographyLegacy.H3>
        <TypographyLegacy.Caption>{terminalCard.isConnectingToTerminal}</TypographyLegacy.Caption>
        <ModalPicture source={searchingPicture} />
      </CustomModal>
    );
  }
  return (
    <CustomModal.Horizontal
      {...actions}
      visible={visible}
      title={isPaired ? tpvInformation.connectedSuccessful : tpvInformation.errorConnection}
      leftActionLabel={t.common.close}
      rightActionLabel={isPaired ? t.common.finish : t.common.retry}
    >
      {isPaired ? (
        <>
          <TypographyLegacy.Caption>{tpvInformation.deviceConnectedSuccessful}</TypographyLegacy.Caption>
          <ModalPicture source={check3DPng} />
        </>
      ) : (
        <TerminalErrorText errorCode={detail} />
      )}
    </CustomModal.Horizontal>
  );
}

const styles = StyleSheet.create({ card: { paddingHorizontal: gridUnits(3) }, title: { marginBottom: gridUnits(2) } });
