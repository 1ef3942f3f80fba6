import { useState } from 'react';
import { useController, useForm } from 'react-hook-form';
import { Button } from '@/components/buttons/Button';
import { useYupValidationResolver } from '@/components/forms/useYupValidationResolver';
import { SelectableListItemImage } from '@/components/lists/SelectableListItemImage';
import { ScreenWindow } from '@/components/modals/ScreenWindow';
import { FormScreen } from '@/components/screens/FormScreen';
import { InputTextIcon } from '@/components/textFields/iconInputs';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { removeSpaces } from '@/domain/text';
import { ServiceAndChargesFlowScreen as Route } from '@/navigation/routes';
import { useParams } from '@/ports/accessors';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useSubmit } from '@/state/hooks/useSubmit';
import { useTranslation } from '@/texts/TranslationProvider';
import { useVerifyReferenceService } from '../operations';
import { useServicesFlow } from '../shared/useServicesFlow';
import { LocalizeReferenceModal } from './LocalizeReferenceModal';
import { getReferenceValidation, verifiedSale } from './referenceRules';
import { ScanBarcode } from './ScanBarcode';

export function ServiceAndChargesReference() {
  const { t } = useTranslation();
  const texts = t.serviceAndChargesReference;
  const { referenceConditions, isReferenceAlphanumeric, ...sale } = useParams(Route.SERVICE_AND_CHARGES_REFERENCE);
  const { billerId, variantId, name = '', image, referenceImage } = sale;
  const flow = useServicesFlow();
  const { leave } = useLeaving();
  const { verifyReference } = useVerifyReferenceService();
  const [isScanning, setIsScanning] = useState(false);
  const [isLocating, setIsLocating] = useState(false);

  const resolver = useYupValidationResolver<{ reference: string }>(
    getReferenceValidation(t, referenceConditions, isReferenceAlphanumeric),
  );
  const {
    control,
    getValues,
    handleSubmit,
    setError,
    formState: { isValid },
  } = useForm({ resolver, mode: 'onChange', defaultValues: { reference: '' } });
  const { field, fieldState } = useController({ control, name: 'reference' });

  const closeScanner = () => setIsScanning(false);
  const goOn = (step: () => void) =>
    leave(() => {
      // Both can be opened during the check, and would be open again on the way back.
      closeScanner();
      setIsLocating(false);
      step();
    });
  const { submit, isSubmitting } = useSubmit((reference: string) =>
    verifyReference({ reference, billerId, variantId }).then(
      (answer) => {
        // Corrected meanwhile: the answer is about another bill.
        if (getValues('reference') !== reference) return;
        const verified = verifiedSale({ ...sale, reference }, answer);
        if (verified) goOn(() => flow.pushToServiceAndChargesPaymentDetail(verified));
        else setError('reference', { message: answer.message || texts.validations.invalid });
      },
      () => goOn(() => flow.pushToServiceAndChargesGeneralError()),
    ),
  );

  return (
    <FormScreen
      actions={
        <>
          {!!referenceImage && <Button.Tertiary title={texts.button} onPress={() => setIsLocating(true)} />}
          <Button.Primary
            title={t.common.continue}
            disabled={!isValid}
            isLoading={isSubmitting}
            onPress={() => void handleSubmit((values) => submit(values.reference))()}
          />
        </>
      }
    >
      <SelectableListItemImage title={name} source={image ?? undefined} />
      <InputTextIcon
        label={texts.label}
        value={field.value}
        onChange={field.onChange}
        clean={removeSpaces}
        error={fieldState.error?.message}
        rightIconName="barcode"
        rightIconLabel={t.serviceControls.scan}
        onRightIconPress={() => setIsScanning(true)}
      />
      <TypographyLegacy.Caption color={FontColor.GREY}>{texts.description}</TypographyLegacy.Caption>
      {isScanning && (
        <ScreenWindow label={t.serviceAndChargesScanBarcodeScreen.title} onBack={closeScanner}>
          <ScanBarcode
            title={t.serviceAndChargesScanBarcodeScreen.title}
            showLocalizeReferenceButton={Boolean(referenceImage)}
            onScanBarcode={({ data }) => {
              field.onChange(data);
              closeScanner();
            }}
            onBackButtonPress={closeScanner}
            onEnterReferencePress={closeScanner}
            onLocalizeReferencePress={() => setIsLocating(true)}
          />
        </ScreenWindow>
      )}
      <LocalizeReferenceModal
        billerName={name}
        billerImage={image}
        referenceImage={referenceImage}
        isVisible={isLocating}
        onConfirmButtonPress={() => setIsLocating(false)}
      />
    </FormScreen>
  );
}
