import { HeaderButton } from '@/components/headers/HeaderButton';
import { StatusBarStyle } from '@/components/statusBar/StatusBarProvider';
import { useStatusBarOnFocus } from '@/components/statusBar/useStatusBarOnFocus';
import { COLORS } from '@/components/tokens/colors';
import { useTranslation } from '@/texts/TranslationProvider';
import { HeaderBar } from '../HeaderBar';

export function HeaderOnlyCross({ onResetToStart, titleHeader }: { onResetToStart: () => void; titleHeader?: string }) {
  const { t } = useTranslation();
  useStatusBarOnFocus(StatusBarStyle.LIGHT_CONTENT, COLORS.PRIMARY[500]);
  return (
    <HeaderBar
      title={titleHeader}
      right={<HeaderButton icon="x" label={t.common.close} color={COLORS.WHITE} onPress={onResetToStart} />}
    />
  );
}
