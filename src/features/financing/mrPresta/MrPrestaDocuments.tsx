import { useState } from 'react';
import { FontAlignment, FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { FinancesMrPrestaFlowScreen as Route, RootFlowName } from '@/navigation/routes';
import { useNavigation, useParams } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { MrPrestaStep } from './MrPrestaStep';
import UploadDocument from './UploadDocument';

/** The end of the application: the photos go nowhere, and the button has no action. */
export function MrPrestaDocuments() {
  const texts = useTranslation().t.finances.documents;
  const { currentFlow } = useNavigation(RootFlowName.FINANCES_MRPRESTA);

  // Each camera page comes back with its own photo, in place of the params before.
  const handedBack = useParams(Route.DOCUMENTS);
  const [held, setHeld] = useState({ handedBack, photos: handedBack });
  if (held.handedBack !== handedBack) setHeld({ handedBack, photos: { ...held.photos, ...handedBack } });
  const { faceImagePreview, cardImagePreview, invoiceImagePreview } = held.photos;

  return (
    <MrPrestaStep
      stepper={{ index: 2, label: texts.stepper }}
      title={texts.title}
      isComplete={Boolean(faceImagePreview && cardImagePreview && invoiceImagePreview)}
    >
      <TypographyLegacy.Paragraph color={FontColor.MEDIUM} alignment={FontAlignment.CENTER}>
        {texts.subTitle}
      </TypographyLegacy.Paragraph>
      <UploadDocument
        title={texts.faceTitle}
        subTitle={texts.faceSubTitle}
        uri={faceImagePreview?.uri}
        onPress={currentFlow.pushToFaceScan}
      />
      <UploadDocument
        title={texts.idTitle}
        subTitle={texts.idSubTitle}
        uri={cardImagePreview?.[0].uri}
        onPress={currentFlow.pushToIDScan}
        rotateImage
      />
      <UploadDocument
        title={texts.invoiceTitle}
        subTitle={texts.invoiceSubTitle}
        uri={invoiceImagePreview?.uri}
        onPress={currentFlow.pushToInvoiceScan}
      />
    </MrPrestaStep>
  );
}
