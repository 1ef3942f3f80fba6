import { useContactManager } from '@/ports/accessors';
import { useHandleGlobalError } from './errorBus';

/** Opens the chat with support. A phone that cannot is told so, and the failure is reported under `screen`. */
export function useSupportChat(screen?: string) {
  const { contactManager } = useContactManager();
  const { handleGlobalError } = useHandleGlobalError();
  return () => void contactManager.openWhatsapp().catch((error: unknown) => handleGlobalError({ error, screen }));
}
