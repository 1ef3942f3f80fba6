/*
 * Runs the download of one period's report and tells the caller whether it is under way and
 * whether it ended well. The work goes through the submit hook, which supplies the busy state,
 * while the saved state is kept here and lasts until it is acknowledged or another download
 * starts.
 */
import { useState } from 'react';
import { getTransactionsFileName, ISOStringToDate } from '@/domain/dates';
import { TransactionsReportDownloadError } from '@/domain/errors';
import type { TransactionsPeriod } from '@/domain/sales/transactions';
import { EventType } from '@/domain/tracking/analytics';
import { BrazeEventType } from '@/domain/tracking/engagement';
import { MyBusinessFlowScreen } from '@/navigation/routes';
import { useTransactionsRepository } from '@/ports/accessors';
import { useOwnSession } from '@/state/hooks/useOwnSession';
import { useSubmit } from '@/state/hooks/useSubmit';
import { useSendAnalyticsEvent, useSendBrazeEvent } from '@/state/tracking';

/** Saves the spreadsheet of a range on the phone. */
export function useReport({ startDate, endDate }: TransactionsPeriod) {
  const { transactionsRepository } = useTransactionsRepository();
  const { report } = useOwnSession();
  const { sendAnalyticsEvent } = useSendAnalyticsEvent();
  const { sendBrazeEvent } = useSendBrazeEvent();
  const [isSaved, setIsSaved] = useState(false);

  const { submit, isSubmitting } = useSubmit(async () => {
    void sendBrazeEvent(BrazeEventType.TPV_REPORT_DOWNLOADED);
    // The news of an earlier report would stand beside the failure of this one.
    setIsSaved(false);
    // The range arrives as ISO strings. The file name is made from dates, while the repository
    // gets the strings unchanged.
    const fileName = getTransactionsFileName(ISOStringToDate(startDate), ISOStringToDate(endDate));
    try {
      await transactionsRepository.downloadTransactionsReport({ startDate, endDate }, fileName);
    } catch (failure) {
      // The failure is caught here and not thrown on to submit. The return keeps the success event
      // and the saved state from following it.
      report(new TransactionsReportDownloadError(JSON.stringify(failure)), MyBusinessFlowScreen.MY_BUSINESS);
      return;
    }
    void sendAnalyticsEvent(EventType.TPV_DOWNLOAD_REPORT_SUCCESS);
    setIsSaved(true);
  });

  return {
    downloadTransactionsReport: () => submit(),
    isDownloading: isSubmitting,
    isSaved,
    acknowledge: () => setIsSaved(false),
  };
}
