import { tolvekLogoWithName } from '@/assets/logo/logo';
import { useTranslation } from '@/texts/TranslationProvider';
import { Picture } from '../pictures/Picture';

/** White, fitted into so many points. */
export function HeaderLogo(size: { width: number; height: number }) {
  const { t } = useTranslation();
  return <Picture source={tolvekLogoWithName} label={t.common.tolvek} contentFit="contain" style={{ ...size }} />;
}
