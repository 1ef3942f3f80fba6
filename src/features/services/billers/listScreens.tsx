import { ServiceAndChargesFlowScreen as Route } from '@/navigation/routes';
import { useParams } from '@/ports/accessors';
import { useGetBillersByCategory, useGetBillersByGroup, useGetBillersGroups } from '../operations';
import { useServicesFlow } from '../shared/useServicesFlow';
import { ServiceAndChargesBillerListLayout } from './BillerListLayout';
import { gainOf, saleOf } from './offers';

const ofOffer = { name: 'biller.name', variant: 'variant.name', logo: 'biller.logo' };
const ofGroup = { name: 'group', variant: 'group', logo: 'logo' };

export function ServiceAndChargesBillersScreen() {
  const { category = '', name } = useParams(Route.SERVICE_AND_CHARGES_BILLERS);
  const { billers, isLoading, error, refetch } = useGetBillersByCategory(category);
  const flow = useServicesFlow();
  return (
    <ServiceAndChargesBillerListLayout
      {...{ data: billers, isLoading, error, onRetry: refetch }}
      itemProperties={ofOffer}
      onItemPress={(offer) =>
        flow.pushToServiceAndChargesReference({
          ...saleOf(offer),
          image: offer.biller.logo ?? '',
          concept: name,
          gains: gainOf(offer),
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
  const { billers, isLoading, error, refetch } = useGetBillersGroups({ category, subcategory });
  const flow = useServicesFlow();
  return (
    <ServiceAndChargesBillerListLayout
      {...{ data: billers, isLoading, error, onRetry: refetch }}
      itemProperties={ofGroup}
      onItemPress={({ group }) => flow.pushToServiceAndChargesBillersGroup({ group, name: group })}
    />
  );
}

/** These offers have a fixed amount and no reference. */
export function ServiceAndChargesBillersGroupScreen() {
  const { group = '' } = useParams(Route.SERVICE_AND_CHARGES_BILLERS_GROUP);
  const { billers, isLoading, error, refetch } = useGetBillersByGroup(group);
  const flow = useServicesFlow();
  return (
    <ServiceAndChargesBillerListLayout
      {...{ data: billers, isLoading, error, onRetry: refetch }}
      itemProperties={ofOffer}
      onItemPress={(offer) =>
        flow.pushToServiceAndChargesPaymentDetail({
          ...saleOf(offer),
          gains: gainOf(offer),
          concept: offer.variant.name,
          variableAmount: false,
          showCommission: false,
          showConcept: true,
        })
      }
    />
  );
}
