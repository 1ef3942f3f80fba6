import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { deliveryPNG } from '@/assets/home/pictures';
import { Picture } from '@/components/pictures/Picture';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { cutOffOn } from '@/domain/marketplace/cutOff';
import { formatCountDown } from '@/domain/numbers';
import { useDateService } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { timeLeft } from './freeDelivery';

const TICK = 1000;

export function FreeShippingBanner() {
  const { t } = useTranslation();
  const { dateService } = useDateService();
  const [left, setLeft] = useState<ReturnType<typeof timeLeft>>();
  useEffect(() => {
    // Fixed now: a phone that wakes up tomorrow must not count down to another evening.
    const cutOff = cutOffOn(dateService.today());
    const timer = setInterval(() => setLeft(timeLeft(cutOff, dateService.today())), TICK);
    return () => clearInterval(timer);
  }, [dateService]);

  if (!left) return null;
  return (
    <View style={styles.strip}>
      <Picture source={deliveryPNG} contentFit="contain" style={styles.picture} />
      <TypographyLegacy.Caption color={FontColor.WHITE} style={styles.text}>
        <TypographyLegacy.Headline style={styles.title}>{`${t.restock.freeShipping} \n`}</TypographyLegacy.Headline>
        {t.restock.timeLeftForDelivery}
        <TypographyLegacy.CaptionSemiBold color={FontColor.WHITE}>
          {formatCountDown(left)}
        </TypographyLegacy.CaptionSemiBold>
      </TypographyLegacy.Caption>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: gridUnits(1.5),
    marginTop: gridUnits(3),
    padding: gridUnits(2),
    backgroundColor: COLORS.PRIMARY[500],
  },
  picture: { width: 72, height: 48 },
  text: { flex: 1 },
  title: { color: COLORS.PRIMARY[100] },
});
