import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { LineSeparator } from '@/components/layout/LineSeparator';
import { UndoNotification } from '@/components/notices/UndoNotification';
import { TextField } from '@/components/textFields/TextField';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { useBottomSheetComponent } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';

export const INITIAL_BOTTOMSHEET_CONFIGURATION = { visible: false, height: 400, sortProductsOptions: [] };

interface SaveFrequentContactModalProps {
  bottomSheetConfigurationObject: { height: number };
}

/** Nothing opens it, and the name is stored nowhere: contacts are not kept yet. */
export function SaveFrequentContactModal({ bottomSheetConfigurationObject }: SaveFrequentContactModalProps) {
  const { t } = useTranslation();
  const texts = t.sortController;
  const { BottomSheet } = useBottomSheetComponent();
  const [isOpen, setIsOpen] = useState(false);
  const [isFullScreen, setIsFullScreen] = useState(false);
  const [isNaming, setIsNaming] = useState(false);
  const [name, setName] = useState('');
  const [isSaved, setIsSaved] = useState(false);

  const close = () => setIsOpen(false);
  const save = () => {
    close();
    setIsSaved(true);
  };
  return (
    <>
      <BottomSheet
        isVisible={isOpen}
        height={bottomSheetConfigurationObject.height}
        onClose={close}
        showCloseButton={false}
        onFullScreen={() => setIsFullScreen(true)}
        disabledGesture={isFullScreen}
        content={
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
            <TypographyLegacy.H4 role="heading" alignment={FontAlignment.CENTER}>
              {texts.saveFrequentContact}
            </TypographyLegacy.H4>
            <TypographyLegacy.Caption color={FontColor.GREY} alignment={FontAlignment.CENTER}>
              {texts.rememberFrequentContact}
            </TypographyLegacy.Caption>
            <LineSeparator />
            {isNaming ? (
              <>
                <TextField
                  label={texts.nameInputSaveFrequentContact}
                  value={name}
                  onChangeText={setName}
                  maxLength={25}
                />
                <Button.Primary title={t.common.save} disabled={!name} onPress={save} />
              </>
            ) : (
              <>
                <Button.Primary title={t.common.yes} onPress={() => setIsNaming(true)} />
                <Button.Secondary title={t.common.no} onPress={close} />
              </>
            )}
          </ScrollView>
        }
      />
      <UndoNotification.Success isNotificationShown={isSaved} setIsNotificationShown={setIsSaved} />
    </>
  );
}

const styles = StyleSheet.create({ content: { gap: gridUnits(2), padding: gridUnits(2) } });
