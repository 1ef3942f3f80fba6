import { StyleSheet } from 'react-native';
import { CarouselImageCard } from '@/components/carousels/CarouselImageCard';
import { gridUnits } from '@/components/tokens/gridUnits';
import type { PromotionalBanner } from '@/domain/marketplace/catalogue';
import { EventType } from '@/domain/tracking/analytics';
import { BrazeEventType } from '@/domain/tracking/engagement';
import { useComponentCarousel } from '@/ports/accessors';
import { useDeepLinksApp } from '@/state/deepLinks/DeepLinksProvider';
import { useSendAnalyticsEvent, useSendBrazeEvent } from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';
import { SCREEN_WIDTH } from './screenWidth';

/** Milliseconds that a banner stays. */
export const BANNER_INTERVAL = 8000;

export function BannersCarousel({ banners }: { banners: PromotionalBanner[] }) {
  const { t } = useTranslation();
  const { ComponentCarousel } = useComponentCarousel();
  const { sendAnalyticsEvent } = useSendAnalyticsEvent();
  const { sendBrazeEvent } = useSendBrazeEvent();
  const { handleInternalURL } = useDeepLinksApp();
  if (banners.length === 0) return null;

  const settle = (index: number) => {
    const banner = banners[index];
    if (banner?.name)
      void sendAnalyticsEvent(EventType.RENDER_BANNER, { name: banner.name, position: banner.position });
  };
  const open = ({ name, position, redirectUrl }: PromotionalBanner) => {
    void sendAnalyticsEvent(EventType.CLICKED_BANNER, { name, position });
    sendBrazeEvent(BrazeEventType.BANNER_CLICKED, { banner_name: name, banner_number: position });
    if (redirectUrl) handleInternalURL(redirectUrl);
  };

  return (
    <ComponentCarousel
      data={banners}
      keyExtractor={({ name }, index) => `${name}-${index}`}
      renderItem={({ item }) => (
        <CarouselImageCard
          image={item.signedUrl}
          defaultImage
          zoom
          label={item.name || t.home.promotion}
          onPress={() => open(item)}
        />
      )}
      itemWidth={SCREEN_WIDTH - gridUnits(3)}
      spaceBetween={gridUnits(1)}
      loop
      autoPlayInterval={BANNER_INTERVAL}
      showIndexSlider
      sliderWithBarsStyle
      sliderPosition="in"
      onPageChange={settle}
      style={styles.carousel}
    />
  );
}

const styles = StyleSheet.create({ carousel: { marginTop: gridUnits(2) } });
