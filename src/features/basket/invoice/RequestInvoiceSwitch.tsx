/*
 * Draws the switch for an invoice and, while it is on, the billing profiles to choose from. The
 * state lives in `invoice`, made by `useInvoiceChoice`; the components here show it and pass
 * presses on. Editing and adding happen on another screen that hands nothing back: the list learns
 * of a save by being read again once this screen has the focus. A profile that was just added is
 * therefore listed but not chosen.
 */
import { StyleSheet, Switch, View } from 'react-native';
import { userCirclePNG } from '@/assets/illustrations/illustrations';
import { pencilPNG } from '@/assets/orders/pictures';
import { Button } from '@/components/buttons/Button';
import { Loader } from '@/components/loading/Loader';
import { Picture } from '@/components/pictures/Picture';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { RootFlowName } from '@/navigation/routes';
import { useNavigation } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { CheckBlockButton } from '../CheckBlockButton';
import { OptionCard } from '../OptionCard';
import { MAX_QUANTITY_BILLING_PROFILE } from './profiles';
import type { InvoiceChoice } from './useInvoiceChoice';

/**
 * A tap on a row chooses the profile, while a tap on its pencil opens it for editing and leaves
 * the choice as it was.
 */
function RequestInvoiceListButton({ invoice }: { invoice: InvoiceChoice }) {
  const { t } = useTranslation();
  const { currentFlow } = useNavigation(RootFlowName.BASKET_CHECKOUT);
  // While `isOutdated` holds, the rows stay and can be chosen, but the pencils are faint and do
  // nothing. The form is filled from the listed profile, so opening it too early would bring back
  // the old fields, and saving would write them over the new ones.
  const { profiles, isOutdated, hasFailed, retry, chosenId, choose } = invoice;

  // Comes before the look at the profiles, so after a failed read the retry button replaces even
  // rows that were already there. Pressing it starts a read, which makes `hasFailed` false again
  // and brings back the rows or the loader.
  if (hasFailed) return <Button.Secondary small title={t.common.retry} onPress={retry} />;
  // Only a list not yet read gives the loader. An empty one goes on and shows just the button to
  // add a profile, which disappears once there are two.
  if (!profiles) return <Loader />;
  return (
    <>
      {profiles.map((profile) => {
        // The fallback keeps the word "undefined" out of the title and out of the labels that a
        // screen reader speaks.
        const title = (profile.legalUserType === 'PHYSICAL' ? profile.name : profile.socialReason) ?? '';
        return (
          <CheckBlockButton
            key={profile.profileId}
            checked={profile.profileId === chosenId}
            accessibilityLabel={`${title}, ${profile.rfc}`}
            onPress={() => choose(profile.profileId)}
          >
            <OptionCard
              title={title}
              description={profile.rfc}
              imageSourceProp={pencilPNG}
              styleImageSourceProp={[styles.icon, isOutdated && styles.waiting]}
              styleImageContainer={styles.pencil}
              imageLabel={`${t.basketCheckout.editProfileLabel} ${title}`}
              onImagePress={
                isOutdated ? undefined : () => currentFlow.pushToUpdateRequestInvoice({ profiles: [profile] })
              }
            />
          </CheckBlockButton>
        );
      })}
      {profiles.length < MAX_QUANTITY_BILLING_PROFILE && (
        <Button.Tertiary
          small
          title={t.basketCheckout.delivery.addProfileLabel}
          // A profile that was just saved may still be missing, and none can be deleted.
          isLoading={isOutdated}
          imageComponent={isOutdated ? undefined : <Picture source={userCirclePNG} style={styles.icon} />}
          onPress={() => currentFlow.pushToCreateRequestInvoice()}
          style={styles.add}
        />
      )}
    </>
  );
}

/**
 * Turning the switch off hides the list but keeps `chosenId`, so the same profile is ticked when
 * it is turned on again.
 */
export function RequestInvoiceSwitch({ invoice }: { invoice: InvoiceChoice }) {
  const { requestInvoice } = useTranslation().t.basketCheckout.delivery;
  return (
    <>
      <View style={styles.row}>
        <TypographyLegacy.Headline>{requestInvoice}</TypographyLegacy.Headline>
        <Switch
          accessibilityLabel={requestInvoice}
          value={invoice.isEnabledBillingProfile}
          onValueChange={invoice.setIsEnabledBillingProfile}
          trackColor={{ false: COLORS.SURFACE[500], true: COLORS.PRIMARY[500] }}
          thumbColor={COLORS.WHITE}
          {...BROWSER_THUMB}
        />
      </View>
      {invoice.isEnabledBillingProfile && <RequestInvoiceListButton invoice={invoice} />}
    </>
  );
}

/** In a browser the thumb of a switch that is on has a colour of its own. */
const BROWSER_THUMB = { activeThumbColor: COLORS.WHITE };

/**
 * Declared below the components that use it, as is `BROWSER_THUMB`; that works because they read
 * both only when they are drawn, after the whole module has run.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: gridUnits(5) },
  icon: { width: 24, height: 24 },
  waiting: { opacity: 0.3 },
  pencil: { padding: gridUnits(1) },
  add: { borderWidth: 1, borderColor: COLORS.PRIMARY[500], paddingHorizontal: gridUnits(0.5) },
});
