/*
 * Shows one document as a row with two faces: a dashed frame with a plus button, or a thumbnail
 * with a remove button and a check mark. Which one appears depends on a single derived value, the
 * owner's address less the one removed here. The owner is not told of a removal and still holds
 * the address.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { notificationCheckImage } from '@/assets/illustrations/illustrations';
import { IconButton } from '@/components/buttons/IconButton';
import { Touchable } from '@/components/buttons/Touchable';
import { Picture } from '@/components/pictures/Picture';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontColor, FontWeight, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { useTranslation } from '@/texts/TranslationProvider';

interface UploadDocumentProps {
  title: string;
  /**
   * Shown only while the row is empty; a row with a photo uses a common text instead.
   */
  subTitle: string;
  /**
   * Reached only through the plus button, so a photo on show must be removed before another can be
   * asked for.
   */
  onPress: () => void;
  uri?: string;
  /** For a card that was photographed lying on its side. */
  rotateImage?: boolean;
}

/** A document that is still to be photographed, or its photo. Removing the photo only empties this row. */
export default function UploadDocument({ title, subTitle, onPress, uri = '', rotateImage }: UploadDocumentProps) {
  const texts = useTranslation().t.finances.uploadDocument;
  // Remembers the address that was removed, not a mere flag, so a new photo appears without any
  // reset. For example, after removing "a" the row is empty while the owner still passes "a", and
  // it fills again as soon as the owner passes "b". The memory ends with the component: mounted
  // anew with "a", the row shows that photo again.
  const [removedUri, setRemovedUri] = useState('');
  const shownUri = uri === removedUri ? '' : uri;

  return (
    <View style={[styles.row, shownUri ? styles.filled : styles.empty]}>
      {shownUri ? (
        <View style={styles.thumbnail}>
          <Picture
            label={title}
            source={shownUri}
            contentFit="contain"
            style={[styles.photo, rotateImage && styles.turned]}
          />
        </View>
      ) : (
        <IconButton.Tertiary iconName="plus" title={texts.add(title)} onPress={onPress} style={styles.add} />
      )}
      <View style={styles.words}>
        <TypographyLegacy.Headline>{title}</TypographyLegacy.Headline>
        <TypographyLegacy.Caption color={FontColor.MEDIUM}>
          {shownUri ? texts.subTitle : subTitle}
        </TypographyLegacy.Caption>
        {shownUri ? (
          <Touchable hitSlop={gridUnits(1)} onPress={() => setRemovedUri(uri)} style={styles.remove}>
            <TypographyLegacy.CaptionSmall weight={FontWeight.SEMI_BOLD}>{texts.remove}</TypographyLegacy.CaptionSmall>
          </Touchable>
        ) : null}
      </View>
      {shownUri ? <Picture source={notificationCheckImage} style={styles.check} /> : null}
    </View>
  );
}

/**
 * Both frames have the same border width, so the row does not shift when it changes face. The
 * thumbnail stretches to the height of the row because the photo, with flex 1, brings no height of
 * its own, and its hidden overflow clips a turned photo. The check mark has negative offsets and
 * so hangs over the top left corner.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: gridUnits(1.5),
    marginTop: gridUnits(1),
    padding: gridUnits(1.5),
    borderWidth: 1,
    borderRadius: gridUnits(1.5),
  },
  empty: { borderStyle: 'dashed', borderColor: COLORS.SURFACE[500] },
  filled: { borderStyle: 'solid', borderColor: COLORS.SUCCESS[400], backgroundColor: COLORS.SUCCESS[100] },
  add: { borderWidth: 1, borderColor: COLORS.PRIMARY[500] },
  thumbnail: { alignSelf: 'stretch', width: gridUnits(10), overflow: 'hidden', borderRadius: gridUnits(1) },
  photo: { flex: 1 },
  turned: { transform: [{ rotate: '270deg' }] },
  words: { flex: 1 },
  remove: {
    alignSelf: 'flex-end',
    marginTop: gridUnits(0.5),
    paddingHorizontal: gridUnits(1.5),
    paddingVertical: gridUnits(0.5),
    borderWidth: 1,
    borderRadius: gridUnits(2),
    borderColor: COLORS.SURFACE[700],
  },
  check: { position: 'absolute', top: -gridUnits(1), left: -gridUnits(1), width: gridUnits(3), height: gridUnits(3) },
});
