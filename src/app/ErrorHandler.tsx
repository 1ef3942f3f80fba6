import { useEffect, useRef } from 'react';
import { NetworkError, UnauthorizedError, type DomainError } from '@/domain/errors';
import { showAlert } from '@/platform/alert';
import { useAnalytics, useAuth, useUploadFileToS3 } from '@/ports/accessors';
import { useAreLinksHeld } from '@/state/deepLinks/DeepLinksProvider';
import { useErrorBus, useReportFailure } from '@/state/errorBus';
import { useGetUserInformation } from '@/state/session';
import { useErrorTranslation } from '@/texts/useErrorTranslation';
import { logFolder } from './logFiles';

function useUploadFileHook() {
  const { UploadFileToS3 } = useUploadFileToS3();
  return { upload: (directory: string) => UploadFileToS3.upload(directory) };
}

interface ErrorHandlerProps {
  /** The launch screen shows a lost connection itself. */
  isLaunching: () => boolean;
  resetToOnBoarding: () => void;
}

/** Takes the errors that screens could not show one by one and tells the user. Shows nothing itself. */
export function ErrorHandler({ isLaunching, resetToOnBoarding }: ErrorHandlerProps) {
  const { errors, clearGlobalError } = useErrorBus();
  const { translateError } = useErrorTranslation();
  const { auth } = useAuth();
  const { analytics } = useAnalytics();
  const { upload } = useUploadFileHook();
  const { userInformation, error: userFailure } = useGetUserInformation();
  // Where only the shop keeper's record tells that the session has ended, no screen may be there to say so.
  useReportFailure(userFailure instanceof UnauthorizedError && userFailure);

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

  /** While a valid token is left, the refusal was a passing one, unless that session gets no new token either. */
  const isSessionLeft = async () => {
    if (!(await auth.hasValidTokenPair())) return false;
    const { accessToken } = await auth.getTokenPairOrThrow();
    const failure = await auth.refreshTokenPair().catch((reason: unknown) => reason);
    if (!(failure instanceof UnauthorizedError)) return true;
    // Whoever has signed out or in meanwhile is not overruled.
    return (await auth.getTokenPairOrThrow()).accessToken !== accessToken;
  };

  const endSession = async (error: UnauthorizedError) => {
    console.error('Unauthorized error. Verifying if pair is valid..');
    if (await isSessionLeft()) return;
    console.debug('Pair Invalid. Logging out...');
    tell(error);
    await auth.logout();
    resetToOnBoarding();
  };

  const handle = (error: DomainError) => {
    console.debug('Handling error: ', JSON.stringify(error));
    if (error instanceof UnauthorizedError) {
      endSession(error).catch((failure: unknown) => console.error('The session could not be ended', failure));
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
