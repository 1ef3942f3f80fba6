import { Notification } from '@/components/notices/Notification';
import { useTranslation } from '@/texts/TranslationProvider';
import type { useHomeTabScreenTabsViewModel } from './useHomeTabScreenTabsViewModel';

export function ChargeLimitNotices(tabs: ReturnType<typeof useHomeTabScreenTabsViewModel>) {
  const { t } = useTranslation();
  const look = { tablerIconName: 'info-circle', withButton: true, buttonText: t.common.accept } as const;
  return (
    <>
      {tabs.showLimitLowerMinAmount && (
        <Notification.Warning
          {...look}
          title={t.chargeScreen.minimumAmountAlertTitle}
          description={tabs.minAmountAlertDescription}
          onButtonClick={tabs.minAmountAlertButtonHandler}
        />
      )}
      {tabs.showLimitHigherMinAmount && (
        <Notification.Warning
          {...look}
          title={t.chargeScreen.maximumAmountAlertTitle}
          description={tabs.maxAmountAlertDescription}
          onButtonClick={tabs.maxAmountAlertButtonHandler}
        />
      )}
    </>
  );
}
