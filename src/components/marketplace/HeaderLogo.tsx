import { Image } from 'expo-image';
import { tolvekLogoWithName } from '@/assets/logo/logo';
import { useTranslation } from '@/texts/TranslationProvider';

/** White, fitted into so many points. */
export function HeaderLogo(size: { width: number; height: number }) {
  const { t } = useTranslation();
  return <Image source={tolvekLogoWithName} alt={t.common.tolvek} contentFit="contain" style={{ ...size }} />;
}
