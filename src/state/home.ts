import { useQuery } from '@tanstack/react-query';
import type { PromotionalBanner } from '@/domain/marketplace/catalogue';
import { ProductSortingMethod } from '@/domain/marketplace/Product';
import { prefetchPicture } from '@/platform/prefetchPicture';
import { useBannersRepository } from '@/ports/accessors';
import { useMarketplaceCategories } from './catalogue';
import { named, ofLaunch } from './operations';
import { useCustomSection, useOffers } from './productLists';
import { useUserLocationId } from './session';

const noBanners: PromotionalBanner[] = [];

/** Milliseconds. On a slow line the home would wait for them alone; one that comes later is drawn all the same. */
const LONGEST_WAIT_FOR_PICTURES = 3000;

/** Done when the picture is there, has failed, or has taken too long. */
const awaitPicture = ({ signedUrl }: PromotionalBanner) =>
  new Promise<void>((resolve) => {
    const giveUp = setTimeout(resolve, LONGEST_WAIT_FOR_PICTURES);
    void prefetchPicture(signedUrl)
      .catch((error: unknown) => console.error(`Failed to prefetch image: ${JSON.stringify(error, ['message'])}`))
      .then(() => {
        clearTimeout(giveUp);
        resolve();
      });
  });

/** In the order of showing, mostly with their pictures in the cache. */
function useGetPromotionalBanners() {
  const { bannersRepository } = useBannersRepository();
  const read = useQuery({
    queryKey: ['getBanners'],
    queryFn: async () => {
      const banners = await bannersRepository.getBanners();
      await Promise.all(banners.map(awaitPicture));
      return [...banners].sort((a, b) => a.position - b.position);
    },
    ...ofLaunch,
  });
  return named('banners', read, noBanners);
}

const FIRST_PAGE = { sort: ProductSortingMethod.ASC, numberOfItems: 8 };

/** What the home waits for. The launch asks for it as soon as it knows that the home comes next. */
export function useHomeReads() {
  const { userLocationId } = useUserLocationId();
  return {
    userLocationId,
    banners: useGetPromotionalBanners(),
    categories: useMarketplaceCategories(undefined, ofLaunch),
    offers: useOffers(
      { ...FIRST_PAGE, locationId: Number.parseInt(userLocationId || '0', 10) },
      { enabled: Boolean(userLocationId), ...ofLaunch },
    ),
    section: useCustomSection(FIRST_PAGE, { retry: false, ...ofLaunch }),
  };
}
