import { useTranslation } from '@/texts/TranslationProvider';
import { DetailRow } from '../DetailRow';
import { validateEmptyStringValues } from './accountFacts';

export function MyAccountLabelWithText({ label, text }: { label: string; text?: string }) {
  const { t } = useTranslation();
  return <DetailRow title={label} description={validateEmptyStringValues(t.common.pendingToComplete, text)} />;
}
