import { useQuery } from '@tanstack/react-query';
import { LONGEST_READ } from '@/config/constants';
import type { PromotionalBanner } from '@/domain/marketplace/catalogue';
import { prefetchPicture } from '@/platform/prefetchPicture';
import { useBannersRepository } from '@/ports/accessors';
import { named, type ReadOptions } from '@/state/operations';

const noBanners: PromotionalBanner[] = [];

/** Done when the picture is there, has failed, or has been silent for as long as a read may take. */
const awaitPicture = ({ signedUrl }: PromotionalBanner) =>
  new Promise<void>((resolve) => {
    const giveUp = setTimeout(resolve, LONGEST_READ);
    void prefetchPicture(signedUrl)
      .catch((error: unknown) => console.error(`Failed to prefetch image: ${JSON.stringify(error, ['message'])}`))
      .then(() => {
        clearTimeout(giveUp);
        resolve();
      });
  });

/** In the order of showing, with their pictures in the cache. */
export function useGetPromotionalBanners(options?: ReadOptions<PromotionalBanner[]>) {
  const { bannersRepository } = useBannersRepository();
  const read = useQuery({
    queryKey: ['getBanners'],
    queryFn: async () => {
      const banners = await bannersRepository.getBanners();
      await Promise.all(banners.map(awaitPicture));
      return [...banners].sort((a, b) => a.position - b.position);
    },
    ...options,
  });
  return named('banners', read, noBanners);
}
