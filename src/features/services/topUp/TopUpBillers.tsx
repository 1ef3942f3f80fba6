import { ListItem } from '@/components/lists/ListItem';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { formatPriceWithoutDecimal } from '@/domain/money';
import { UtilitySubcategoryType } from '@/domain/sales/vocabulary';
import type { BillerService } from '@/domain/services/billers';
import { TOP_UP_FLOW_SCREENS as Route } from '@/navigation/routes';
import { useTranslation } from '@/texts/TranslationProvider';
import { ChoiceList } from '../shared/ChoiceList';
import { useServicesFlow } from '../shared/useServicesFlow';
import type { TopUpScreenProps } from './routes';
import { postpaidSale } from './rules';
import { useTopUpContext, useTopUpUpdaterContext } from './TopUpContext';

export function TopUpBillers({ navigation }: TopUpScreenProps<'BILLERS'>) {
  const { t } = useTranslation();
  const flow = useServicesFlow();
  const { providerName, providerImage, billerServices, isLoadingBillers, billersError, refetchBillers } =
    useTopUpContext();
  const { setBillerService } = useTopUpUpdaterContext();

  const choose = (offer: BillerService) => {
    if (offer.biller.subcategory === UtilitySubcategoryType.PHONE_POST_PAYMENT) {
      flow.pushToServiceAndChargesReference(postpaidSale(offer, { providerName, providerImage }));
    } else {
      setBillerService(offer);
      navigation.navigate(Route.PHONE_NUMBER);
    }
  };

  return (
    <ChoiceList
      title={t.paymentServices.topUp.screens.subCategory.list.title}
      data={billerServices}
      isLoading={isLoadingBillers || !providerName}
      error={billersError}
      onRetry={refetchBillers}
      renderItem={(offer) => (
        <ListItem
          image={offer.biller.logo || providerImage}
          imageFallbackText={providerName}
          textContent={
            <>
              <TypographyLegacy.ParagraphSemiBold>
                {formatPriceWithoutDecimal(offer.variant.amount ?? 0)}
              </TypographyLegacy.ParagraphSemiBold>
              <TypographyLegacy.CaptionSmall color={FontColor.GREY}>{offer.variant.name}</TypographyLegacy.CaptionSmall>
            </>
          }
          onPress={() => choose(offer)}
        />
      )}
    />
  );
}
