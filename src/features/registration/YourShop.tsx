import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Link } from '@/components/buttons/Link';
import { FormDropdown } from '@/components/forms/FormDropdown';
import { FormField } from '@/components/forms/FormField';
import { FormScreen } from '@/components/screens/FormScreen';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { BusinessCategory } from '@/domain/shop';
import { RegistrationFlowScreen, RootFlowName } from '@/navigation/routes';
import { useContactManager, useKeyboard, useNavigation, useParams, useSafeArea } from '@/ports/accessors';
import { useFreshState } from '@/state/hooks/useFreshState';
import { useTranslation } from '@/texts/TranslationProvider';
import { RolesBottomSheet, ROW_HEIGHT } from './RolesBottomSheet';
import { getYourShopFieldError, type YourShopErrorType, type YourShopForm, type YourShopKey } from './yourShopFields';

const categories = Object.values(BusinessCategory);

/** The shop's name and what it sells. */
export function YourShop() {
  const { t } = useTranslation();
  const { keyboard } = useKeyboard();
  const { bottom } = useSafeArea();
  const { address, location } = useParams(RegistrationFlowScreen.YOUR_SHOP);
  const { currentFlow } = useNavigation(RootFlowName.REGISTRATION);
  const [form, setForm, freshForm] = useFreshState<YourShopForm>({ name: '', category: '' });
  const [errors, setErrors] = useState<Partial<Record<YourShopKey, YourShopErrorType | null>>>({});
  const [bottomSheetState, setBottomSheetState] = useState(() => ({
    title: t.yourShopAddress.selectYourShopRole,
    height: (categories.length + 1) * ROW_HEIGHT + bottom,
    visible: false,
  }));

  const showSheet = (visible: boolean) => setBottomSheetState((before) => ({ ...before, visible }));
  const update = (change: Partial<YourShopForm>) => {
    setForm((before) => ({ ...before, ...change }));
    setErrors((before) => ({ ...before, ...Object.fromEntries(Object.keys(change).map((key) => [key, null])) }));
  };
  const check = (key: YourShopKey) => {
    const error = getYourShopFieldError(freshForm()[key], key);
    setErrors((before) => ({ ...before, [key]: error }));
    return error;
  };

  function goOn() {
    const found = [check('name'), check('category')];
    const { name, category } = freshForm();
    if (found.some(Boolean) || !category) return;
    keyboard.dismiss();
    currentFlow.pushToCreatingShop({ address, location, nameShop: name, businessCategory: category });
  }

  return (
    <FormScreen
      actions={
        <View style={styles.actions}>
          <Consent />
          <Button.Primary title={t.common.continue} disabled={Boolean(errors.name ?? errors.category)} onPress={goOn} />
        </View>
      }
    >
      <View style={styles.heading}>
        <TypographyLegacy.H2 role="heading">{t.yourShopAddress.knowYouStore}</TypographyLegacy.H2>
        <TypographyLegacy.Paragraph color={FontColor.MEDIUM}>
          {t.yourShopAddress.youCanGetRecommendations}
        </TypographyLegacy.Paragraph>
      </View>
      <FormField
        formKey="name"
        value={form.name}
        error={errors.name}
        translations={t.yourShop.form}
        updateForm={(name) => update({ name })}
        checkField={check}
      />
      <FormDropdown
        formKey="category"
        value={form.category ? t.yourShop.categories[form.category] : undefined}
        error={errors.category}
        translations={t.yourShop.form}
        onPress={() => {
          keyboard.dismiss();
          showSheet(true);
        }}
      />
      <RolesBottomSheet
        bottomSheetState={bottomSheetState}
        data={categories}
        onSelectOption={(category) => {
          showSheet(false);
          update({ category });
        }}
        onHide={() => showSheet(false)}
      />
    </FormScreen>
  );
}

/** What going on agrees to, with where to read it. */
function Consent() {
  const { register } = useTranslation().t;
  const { contactManager } = useContactManager();
  const lines = [
    { text: register.whenYouSelectCreateAccount, link: register.privacyPolicy, open: contactManager.openPrivacyPolicy },
    { text: register.andThe, link: register.termsAndConditions, open: contactManager.openTermsConditions },
  ];
  return (
    <View>
      {lines.map(({ text, link, open }) => (
        <View key={link} style={styles.line}>
          <TypographyLegacy.Caption color={FontColor.MEDIUM}>{text}</TypographyLegacy.Caption>
          <Link captionBold onPress={() => void open().catch(() => undefined)}>
            {link}
          </Link>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { gap: gridUnits(1) },
  actions: { gap: gridUnits(2) },
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
});
