import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { searchingPicture, terminalPicture } from '@/assets/terminal/pictures';
import type { POSTerminalDeviceDetail } from '@/domain/sales/cardTerminal';
import { useTranslation } from '@/texts/TranslationProvider';
import { Touchable } from '../../buttons/Touchable';
import { Loader } from '../../loading/Loader';
import { CustomModal } from '../../modals/CustomModal';
import { Picture } from '../../pictures/Picture';
import { RadioButton } from '../../selectors/RadioButton';
import { gridUnits } from '../../tokens/gridUnits';
import { TypographyLegacy } from '../../typography/TypographyLegacy';

export const RETRY_TPV_IMAGE_TEST_ID = 'retry-tpv-image';

interface ModalDevicesAvailablesProps {
  visible: boolean;
  leftAction: () => void;
  rightAction: () => void;
  devices?: POSTerminalDeviceDetail[];
  /** The selection that the list starts with. */
  checkedDevice?: POSTerminalDeviceDetail;
  onPressItem: (device: POSTerminalDeviceDetail) => void;
  onRetryTPVConnectionPress?: () => void;
  isRetryTPVLoading?: boolean;
}

export function ModalDevicesAvailables({
  visible,
  leftAction,
  rightAction,
  devices = [],
  checkedDevice,
  onPressItem,
  onRetryTPVConnectionPress,
  isRetryTPVLoading = false,
}: ModalDevicesAvailablesProps) {
  const { t } = useTranslation();
  const texts = t.restock.terminalCard;
  const [selected, setSelected] = useState(checkedDevice);

  const rescan = isRetryTPVLoading ? (
    <Loader />
  ) : (
    <Touchable aria-label={texts.searchAgain} disabled={!onRetryTPVConnectionPress} onPress={onRetryTPVConnectionPress}>
      <Picture testID={RETRY_TPV_IMAGE_TEST_ID} source={searchingPicture} style={styles.rescanPicture} />
    </Touchable>
  );

  return (
    <CustomModal.Horizontal
      visible={visible}
      title={texts.connectingWithYourTerminal}
      leftActionLabel={t.common.close}
      leftAction={() => {
        setSelected(undefined);
        leftAction();
      }}
      rightActionLabel={t.common.continue}
      rightAction={rightAction}
      disabledRightAction={!selected}
    >
      <TypographyLegacy.Caption>{texts.selectYourTerminal}</TypographyLegacy.Caption>
      <TypographyLegacy.CaptionSemiBold style={styles.caption}>
        {texts.devicesAvailables}
      </TypographyLegacy.CaptionSemiBold>
      {devices.length === 0 ? (
        <View style={styles.rescan}>{rescan}</View>
      ) : (
        <ScrollView
          nestedScrollEnabled
          role="radiogroup"
          accessibilityLabel={texts.devicesAvailables}
          style={styles.list}
        >
          {devices.map((device) => (
            <TPVItem
              key={device.address}
              name={device.name}
              checked={device.address === selected?.address}
              onPress={() => {
                setSelected(device);
                onPressItem(device);
              }}
            />
          ))}
        </ScrollView>
      )}
    </CustomModal.Horizontal>
  );
}

const TPVItem = ({ name, checked, onPress }: { name: string; checked: boolean; onPress: () => void }) => (
  <Pressable role="radio" aria-checked={checked} onPress={onPress} style={styles.item}>
    <Picture source={terminalPicture} style={styles.itemPicture} />
    <TypographyLegacy.Paragraph style={styles.name}>{name}</TypographyLegacy.Paragraph>
    <RadioButton checked={checked} />
  </Pressable>
);

const styles = StyleSheet.create({
  caption: { marginTop: gridUnits(2), marginBottom: gridUnits(1) },
  // Both are of one height, so that the buttons stay in place when the first reader is found.
  rescan: { height: gridUnits(18), alignItems: 'center', justifyContent: 'center' },
  list: { height: gridUnits(18) },
  rescanPicture: { width: gridUnits(9), height: gridUnits(9) },
  item: { flexDirection: 'row', alignItems: 'center', gap: gridUnits(1.5), minHeight: gridUnits(7) },
  itemPicture: { width: gridUnits(5), height: gridUnits(5) },
  name: { flex: 1 },
});
