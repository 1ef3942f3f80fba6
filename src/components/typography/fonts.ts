import { useFonts as useFontFiles } from 'expo-font';
import { ICON_FONT } from '../tokens/TablerIcon';
import { POPPINS_BOLD, POPPINS_REGULAR, POPPINS_SEMI_BOLD } from './scale';

/** Whether texts and icons can be drawn. Fonts that cannot be read do not hold up the application. */
export function useFonts() {
  const [loaded, error] = useFontFiles({
    [POPPINS_REGULAR]: require('@/assets/fonts/Poppins_400Regular.ttf'),
    [POPPINS_SEMI_BOLD]: require('@/assets/fonts/Poppins_600SemiBold.ttf'),
    [POPPINS_BOLD]: require('@/assets/fonts/Poppins_700Bold.ttf'),
    [ICON_FONT]: require('@/assets/icons/tabler-icons.ttf'),
  });
  return loaded || Boolean(error);
}
