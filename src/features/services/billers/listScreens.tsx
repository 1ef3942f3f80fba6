import type { UseQueryResult } from '@tanstack/react-query';
import { ServiceAndChargesFlowScreen as Route } from '@/navigation/routes';
import { useParams } from '@/ports/accessors';
import { useGetBillersByCategory, useGetBillersByGroup, useGetBillersGroups } from '../operations';
import { useServicesFlow } from '../shared/useServicesFlow';
import { ServiceAndChargesBillerListLayout } from './BillerListLayout';
import { billOf } from './offers';

const ofOffer = { name: 'biller.name', variant: 'variant.name', logo: 'biller.logo' };
const ofGroup = { name: 'group', variant: 'group', logo: 'logo' };

/** A read, as a list takes it. */
const listOf = <Item,>({ data, isLoading, error, refetch }: UseQueryResult<Item[]>) => ({
  data,
  isLoading,
  error,
  onRetry: refetch,
});

export function ServiceAndChargesBillersScreen() {
  const { category = '', name } = useParams(Route.SERVICE_AND_CHARGES_BILLERS);
  const list = listOf(useGetBillersByCategory(category));
  const flow = useServicesFlow();
  return (
    <ServiceAndChargesBillerListLayout
      {...list}
      itemProperties={ofOffer}
      onItemPress={(offer) =>
        flow.pushToServiceAndChargesReference({
          ...billOf(offer),
          image: offer.biller.logo ?? '',
          concept: name,
          commission: offer.condition?.commission?.amount,
          variableAmount: offer.condition?.acceptsPartialPayments,
          referenceConditions: offer.condition?.reference,
          isReferenceAlphanumeric: offer.condition?.isReferenceAlphanumeric,
        })
      }
    />
  );
}

export function ServiceAndChargesEntertainmentsBillersScreen() {
  const { category = '', subcategory = '' } = useParams(Route.SERVICE_AND_CHARGES_ENTRETAINMENT_BILLERS);
  const list = listOf(useGetBillersGroups({ category, subcategory }));
  const flow = useServicesFlow();
  return (
    <ServiceAndChargesBillerListLayout
      {...list}
      itemProperties={ofGroup}
      onItemPress={({ group }) => flow.pushToServiceAndChargesBillersGroup({ group, name: group })}
    />
  );
}

/** These offers have a fixed amount and no reference. */
export function ServiceAndChargesBillersGroupScreen() {
  const { group = '' } = useParams(Route.SERVICE_AND_CHARGES_BILLERS_GROUP);
  const list = listOf(useGetBillersByGroup(group));
  const flow = useServicesFlow();
  return (
    <ServiceAndChargesBillerListLayout
      {...list}
      itemProperties={ofOffer}
      onItemPress={(offer) =>
        flow.pushToServiceAndChargesPaymentDetail({
          ...billOf(offer),
          concept: offer.variant.name,
          variableAmount: false,
          showCommission: false,
          showConcept: true,
        })
      }
    />
  );
}
