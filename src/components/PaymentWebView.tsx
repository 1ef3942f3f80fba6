import { useEffect, useState } from 'react';
import { SECURE_ACCEPTANCE_URL } from '@/config/contact';
import { getPlatform } from '@/platform/getPlatform';
import { WebPage } from '@/platform/WebPage';
import { useClock } from '@/ports/accessors';
import { useGetUserInformation } from '@/state/session';
import { useTranslation } from '@/texts/TranslationProvider';
import { generateBodyForToken } from './cardGateway/tokenForm';
import { SafeAreaScreen } from './layout/SafeAreaScreen';
import { ViewAvoidingKeyboard } from './layout/ViewAvoidingKeyboard';
import { Loader } from './loading/Loader';

/** Milliseconds before the page is opened. */
const OPENING = 1500;

/** The card gateway's own page for a new card. The card never passes through us, and nothing is read back. */
export function PaymentWebView() {
  const { t } = useTranslation();
  const { clock } = useClock();
  const { userInformation } = useGetUserInformation();
  const [isOpen, setIsOpen] = useState(false);
  const [formBody, setFormBody] = useState('');

  useEffect(() => {
    void clock.sleep(OPENING).then(() => setIsOpen(true));
  }, [clock]);

  useEffect(() => {
    let isCurrent = true;
    void generateBodyForToken(userInformation)
      // The gateway's page tells of an empty form. The failure itself could quote what was being signed.
      .catch(() => '')
      .then((body) => isCurrent && setFormBody(body));
    return () => {
      isCurrent = false;
    };
  }, [userInformation]);

  return (
    <SafeAreaScreen withoutBottomOffset={false}>
      {isOpen ? (
        <ViewAvoidingKeyboard enabled={getPlatform().isAndroid}>
          <WebPage
            title={t.creditCards.addCreditCard}
            uri={`${SECURE_ACCEPTANCE_URL}/token/create`}
            formBody={formBody}
          />
        </ViewAvoidingKeyboard>
      ) : (
        <Loader />
      )}
    </SafeAreaScreen>
  );
}
