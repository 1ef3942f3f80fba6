import { useEffect, useRef } from 'react';
import { NetworkError, UnauthorizedError, UnknownError, type DomainError } from '@/domain/errors';
import { showAlert } from '@/platform/alert';
import { useAnalytics, useAuth, useUploadFileToS3 } from '@/ports/accessors';
import { useAreLinksHeld } from '@/state/deepLinks/DeepLinksProvider';
import { useErrorBus, useHandleGlobalError } from '@/state/errorBus';
import { useGetUserInformation } from '@/state/session';
import { useErrorTranslation } from '@/texts/useErrorTranslation';
import { logFolder } from './logFiles';

function useUploadFileHook() {
  const { UploadFileToS3 } = useUploadFileToS3();
  return { upload: (directory: string) => UploadFileToS3.upload(directory) };
}

interface ErrorHandlerProps {
  /** The launch shows a lost connection itself, and knows where to go without a session. */
  isLaunching: () => boolean;
  resetToOnBoarding: () => void;
}

/** Takes the errors that screens could not show one by one and tells the user. Shows nothing itself. */
export function ErrorHandler({ isLaunching, resetToOnBoarding }: ErrorHandlerProps) {
  const { errors, clearGlobalError } = useErrorBus();
  const { handleGlobalError } = useHandleGlobalError();
  const { translateError } = useErrorTranslation();
  const { auth } = useAuth();
  const { analytics } = useAnalytics();
  const { upload } = useUploadFileHook();
  const { userInformation } = useGetUserInformation();

  /** The sentences of the alerts that stand or wait. What fails one request mostly fails all that are under way. */
  const standing = useRef(new Set<string | undefined>());

  const tell = (error: DomainError) => {
    void analytics.recordError(error);
    const text = translateError(error);
    if (standing.current.has(text) || (error instanceof NetworkError && isLaunching())) return;
    standing.current.add(text);
    const onClose = () => void standing.current.delete(text);
    showAlert('Error', text, [{ text: 'OK', onPress: onClose }], { onDismiss: onClose });
  };

  // Nobody else may notice that a session has run out.
  useEffect(
    () => auth.onSessionChange(() => auth.ranOut && handleGlobalError({ error: auth.ranOut })),
    [auth, handleGlobalError],
  );

  const reviewSession = async () => {
    console.error('Unauthorized error. Verifying if pair is valid..');
    if (await auth.isRefusedByOneService()) handle(new UnknownError());
  };

  const handle = (error: DomainError) => {
    console.debug('Handling error: ', JSON.stringify(error));
    if (error === auth.ranOut) {
      tell(error);
      if (!isLaunching()) resetToOnBoarding();
      return;
    }
    if (error instanceof UnauthorizedError) {
      reviewSession().catch((failure: unknown) => console.error('The session could not be reviewed', failure));
      return;
    }
    if (error.code === 'UNKNOWN' && userInformation?.shopNetsuiteId) {
      upload(logFolder()).catch((failure: unknown) => console.error('Log upload failed', failure));
    }
    tell(error);
  };

  // The way to the sign-in would close what an open payment has to say of the money: it waits for the person.
  const isPaying = useAreLinksHeld();
  const first = errors.find((error) => !isPaying || !(error instanceof UnauthorizedError));
  useEffect(() => {
    if (!first) return;
    clearGlobalError(first);
    handle(first);
    // Each error is handled once, with what is known at that moment.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [first]);

  return null;
}
