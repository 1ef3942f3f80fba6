import { Skeleton } from '@/components/loading/Skeleton';

export const CouponsListLoader = () => <Skeleton blocks={[40, 96, 136, 136, 136].map((height) => ({ height }))} />;

export const PaymentLoader = () => (
  <Skeleton
    blocks={[
      { height: 24, width: '55%' },
      { height: 168 },
      { height: 72 },
      { height: 36, width: '60%', alignSelf: 'center' },
    ]}
  />
);
