import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { TypographyLegacy } from '@/components/typography/TypographyLegacy';

const NAME = 'ServiceAndChargesBankBranchScreen';

/** Keeps the place of a screen to which nothing leads. */
export const ServiceAndChargesBankBranchScreen = () => (
  <SafeAreaScreen withTopOffset>
    <TypographyLegacy.Caption>{NAME}</TypographyLegacy.Caption>
  </SafeAreaScreen>
);
