import { terminalWithCardPicture } from '@/assets/terminal/pictures';
import { IllustratedPage } from '@/components/terminal/IllustratedPage';
import { useTranslation } from '@/texts/TranslationProvider';

export function ChargeCard() {
  const { charge, askClientForCard } = useTranslation().t.chargeScreen;
  return <IllustratedPage picture={terminalWithCardPicture} title={charge} text={askClientForCard} />;
}
