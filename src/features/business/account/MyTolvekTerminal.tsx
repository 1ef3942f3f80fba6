import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { LineSeparator } from '@/components/layout/LineSeparator';
import { Loader } from '@/components/loading/Loader';
import { COLORS } from '@/components/tokens/colors';
import { isRefusal } from '@/domain/isRefusal';
import { MyAccountFlowScreen, RootFlowName } from '@/navigation/routes';
import { useNavigation } from '@/ports/accessors';
import { useTPVStatusContext } from '@/state/holders/cardTerminal';
import { useOnReturn } from '@/state/hooks/useOnFocus';
import { useGetUserInformation } from '@/state/session';
import { useFetchPOSTerminalInformation } from '@/state/terminal/operations';
import { useTranslation } from '@/texts/TranslationProvider';
import { DetailRow } from '../DetailRow';
import { Highlight, Introduction } from '../Introduction';
import { ScrollingPage } from '../ScrollingPage';
import { Unread } from '../Unread';
import { terminalRows } from './accountFacts';

const Rows = ({ rows }: { rows: { title: string; description: string }[] }) =>
  rows.map((row) => <DetailRow key={row.title} {...row} />);

export function MyTolvekTerminal() {
  const { t } = useTranslation();
  const { currentFlow } = useNavigation(RootFlowName.MY_ACCOUNT);
  const { tpvStatus } = useTPVStatusContext();
  const terminal = useFetchPOSTerminalInformation();
  const user = useGetUserInformation();
  // A form may have changed them: what was read before it is not shown again.
  const [mayHaveChanged, setMayHaveChanged] = useState(false);
  const readAgain = () => {
    setMayHaveChanged(true);
    void terminal.refetch();
    void user.refetch();
  };
  useOnReturn(readAgain);

  const reads = [terminal, user];
  if (terminal.isLoading || (mayHaveChanged && reads.some((read) => read.isFetching))) {
    return (
      <ScrollingPage>
        <Loader activityIndicatorProps={{ color: COLORS.PRIMARY[400] }} />
      </ScrollingPage>
    );
  }
  // A refusal is the answer for a shop without a terminal.
  const lost = reads.find(({ data, error }) => error && !isRefusal(error) && (mayHaveChanged || !data));
  if (lost) return <Unread error={lost.error} screen={MyAccountFlowScreen.MY_TOLVEK_TERMINAL} onRetry={readAgain} />;

  const texts = t.myTolvekTerminal;
  const tpvInfo = mayHaveChanged && terminal.error ? undefined : terminal.tpvInfo;
  const rows = terminalRows({ tpvInfo, isConnected: tpvStatus?.connected, user: user.userInformation }, t);
  return (
    <ScrollingPage>
      <Introduction title={texts.tolvekTerminal}>
        {texts.description.first}
        <Highlight>{t.common.terminalTolvek}.</Highlight>
        {texts.description.second}
      </Introduction>
      <Rows rows={rows.device} />
      <LineSeparator />
      <Introduction title={texts.depositAccount}>
        {texts.aboutDepositAccount}
        <Highlight>{t.common.terminalTolvek}.</Highlight>
      </Introduction>
      <Rows rows={rows.deposit} />
      <Button.Secondary
        small
        icon="credit-card"
        title={texts.registerClabeAccount}
        onPress={currentFlow.pushToRegisterClabeAccount}
        style={styles.button}
      />
      <LineSeparator />
      <Introduction title={texts.taxData}>
        {texts.aboutTaxData}
        <Highlight>{t.common.tolvek}.</Highlight>
      </Introduction>
      <Rows rows={rows.tax} />
      <Button.Secondary
        small
        icon="receipt-tax"
        title={texts.registerFiscalData}
        onPress={currentFlow.pushToRegisterFiscalInformation}
        style={styles.button}
      />
    </ScrollingPage>
  );
}

const styles = StyleSheet.create({ button: { alignSelf: 'flex-start' } });
