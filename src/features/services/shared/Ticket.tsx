/*
 * Draws a payment as a paper receipt: the outcome and the sums above a dashed tear line, the
 * authorization, concept, method and time below it, and a scalloped lower edge. The caller
 * supplies the values, and the ticket formats the money and the date. The notches and scallops are
 * circles painted over the paper, so they look like holes only on a background of the same colour.
 */
import { StyleSheet, View } from 'react-native';
import { tolvekLogoBluePNG } from '@/assets/logo/logo';
import { Picture } from '@/components/pictures/Picture';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TablerIcon } from '@/components/tokens/TablerIcon';
import { FontAlignment, FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { dateToDayMonthForTransactionList } from '@/domain/dates';
import { formatPrice, type Pesos } from '@/domain/money';
import { useTranslation } from '@/texts/TranslationProvider';
import { BillerLogo } from './BillerLogo';
import { DashedLine } from './DashedLine';
import { DetailRow } from './DetailRow';

/** Amounts are pesos. A line without a value is left out. */
interface TicketProps {
  /**
   * Also goes to the logo, which falls back on it when there is no image.
   */
  name?: string;
  image?: string | null;
  /** The large one. */
  total?: Pesos;
  /**
   * Picks the colour, the icon and the text of the outcome; `failure` is read only when this is
   * false.
   */
  success: boolean;
  /** Why it failed. */
  failure: string;
  reference?: string;
  /**
   * Changes the label of the reference to that of a phone number; the value stays as it is.
   */
  isPhone?: boolean;
  pin?: string;
  /**
   * This row is always drawn: without a value it says that the amount is not available, and so
   * does the one for `paid`.
   */
  amount?: Pesos;
  /**
   * Only undefined removes the row, so a commission of 0 is still printed as a price.
   */
  commission?: Pesos;
  /**
   * The strong total row under the commission, passed separately from the large figure at the top;
   * nothing here adds the amounts up.
   */
  paid?: Pesos;
  /**
   * Compared with undefined, unlike `reference` and `pin`, which an empty text also leaves out.
   */
  authorization?: string;
  concept?: string;
  paymentMethod: string;
  date: Date;
  legend?: string;
}

/** One payment on paper, for the dark brand colour: its notches are of that colour. */
export function Ticket(ticket: TicketProps) {
  const { t } = useTranslation();
  const texts = t.serviceAndChargesChargeResult;
  const { name, success, reference, pin, commission, authorization, date, legend } = ticket;
  // The loose comparison catches null and undefined but lets 0 through, which is a real price.
  const price = (pesos?: Pesos) => (pesos == null ? texts.notAvailable : formatPrice(pesos));
  // An undefined locale means that of the device, which also decides between a 12-hour and a
  // 24-hour clock.
  const time = date.toLocaleTimeString(undefined, { hour: '2-digit', minute: '2-digit' });

  return (
    <View style={styles.paper}>
      <View style={styles.part}>
        <View style={styles.head}>
          <Picture source={tolvekLogoBluePNG} contentFit="contain" style={styles.logo} />
          <BillerLogo image={ticket.image} name={name} />
          <View style={styles.rule} />
          <TypographyLegacy.CaptionSmall style={styles.shrinking}>{name}</TypographyLegacy.CaptionSmall>
        </View>
        <TypographyLegacy.H1 role="heading" alignment={FontAlignment.CENTER}>
          {price(ticket.total)}
        </TypographyLegacy.H1>
        <View style={styles.state}>
          <View style={[styles.mark, { backgroundColor: success ? COLORS.SUCCESS[500] : COLORS.DANGER[500] }]}>
            <TablerIcon name={success ? 'check' : 'x'} size={gridUnits(2)} color={COLORS.WHITE} />
          </View>
          <TypographyLegacy.Caption color={success ? FontColor.DARK : FontColor.DANGER} style={styles.shrinking}>
            {success ? texts.successLegend : ticket.failure}
          </TypographyLegacy.Caption>
        </View>
        {!!reference && (
          <DetailRow
            label={ticket.isPhone ? t.serviceAndChargesPaymentDetail.phoneNumber : texts.reference}
            value={reference}
          />
        )}
        {!!pin && <DetailRow label={texts.pin} value={pin} isStrong />}
        <DetailRow label={texts.serviceTotal} value={price(ticket.amount)} />
        {commission !== undefined && <DetailRow label={texts.commission} value={formatPrice(commission)} />}
        <DetailRow label={texts.total} value={price(ticket.paid)} isStrong />
      </View>
      <View style={styles.tear}>
        <DashedLine />
        <View style={[styles.notch, { left: -NOTCH / 2 }]} />
        <View style={[styles.notch, { right: -NOTCH / 2 }]} />
      </View>
      <View style={styles.part}>
        {authorization !== undefined && <DetailRow label={texts.authorizationNumber} value={authorization} />}
        <DetailRow label={texts.concept} value={ticket.concept} />
        <DetailRow label={texts.paymentMethod} value={ticket.paymentMethod} />
        <TypographyLegacy.CaptionSmall
          color={FontColor.SURFACE700}
          alignment={FontAlignment.CENTER}
          style={styles.date}
        >
          {`${dateToDayMonthForTransactionList(date)} | ${time}`}
        </TypographyLegacy.CaptionSmall>
        {!!legend && (
          <TypographyLegacy.CaptionSuperSmall color={FontColor.SURFACE700} alignment={FontAlignment.CENTER}>
            {legend}
          </TypographyLegacy.CaptionSuperSmall>
        )}
      </View>
      <View style={styles.edge}>
        {Array.from({ length: 12 }, (_, index) => (
          <View key={index} style={styles.scallop} />
        ))}
      </View>
    </View>
  );
}

/**
 * The diameter. Each notch is shifted outwards by half of it, so one semicircle bites into the
 * paper and the other lies on the background.
 */
const NOTCH = gridUnits(2.5);
/**
 * The row of scallops has a negative margin of half this size, so the circles hang halfway over
 * the lower edge of the paper.
 */
const SCALLOP = gridUnits(1.5);
/**
 * Equal sides with a radius of half the size give a circle. The colour must match the screen
 * behind the ticket.
 */
const hole = (size: number) => ({
  width: size,
  height: size,
  borderRadius: size / 2,
  backgroundColor: COLORS.PRIMARY[600],
});

/**
 * `logo` takes the free width with its automatic right margin, pushing the biller to the far side.
 * `notch` sets no top: it is centred on the dashed line by the `justifyContent` of `tear`.
 */
const styles = StyleSheet.create({
  paper: { borderTopLeftRadius: gridUnits(2), borderTopRightRadius: gridUnits(2), backgroundColor: COLORS.WHITE },
  part: { gap: gridUnits(1), padding: gridUnits(2) },
  head: { flexDirection: 'row', alignItems: 'center', gap: gridUnits(1), marginBottom: gridUnits(1) },
  logo: { width: 86, height: 22, marginRight: 'auto' },
  rule: { width: 1, height: gridUnits(3), backgroundColor: COLORS.SURFACE[400] },
  shrinking: { flexShrink: 1 },
  state: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: gridUnits(1),
    marginBottom: gridUnits(1),
  },
  mark: {
    width: gridUnits(3),
    height: gridUnits(3),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: gridUnits(1.5),
  },
  tear: { justifyContent: 'center' },
  notch: { ...hole(NOTCH), position: 'absolute' },
  date: { paddingVertical: gridUnits(1), borderBottomWidth: 1, borderBottomColor: COLORS.SURFACE[400] },
  edge: { flexDirection: 'row', justifyContent: 'space-evenly', marginBottom: -SCALLOP / 2 },
  scallop: hole(SCALLOP),
});
