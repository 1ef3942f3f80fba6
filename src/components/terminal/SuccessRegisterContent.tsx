import type { ReactNode } from 'react';
import { check3DPng } from '@/assets/illustrations/illustrations';
import { Button } from '../buttons/Button';
import { MarketplaceHeader, type HeaderType } from '../marketplace/MarketplaceHeader';
import { IllustratedPage } from './IllustratedPage';

interface SuccessRegisterContentProps {
  title: string;
  description: string;
  labelButton: string;
  actionButton: () => void;
  /** The header shows only with this and the next two. */
  showMarketplaceHeader?: boolean;
  headerType?: HeaderType;
  backActionButton?: () => void;
  headerTitle?: string;
  /** Under the button. */
  children?: ReactNode;
}

export const SuccessRegisterContent = ({
  title,
  description,
  labelButton,
  actionButton,
  showMarketplaceHeader,
  headerType,
  backActionButton,
  headerTitle,
  children,
}: SuccessRegisterContentProps) => (
  <>
    {showMarketplaceHeader && headerType && backActionButton && (
      <MarketplaceHeader
        type={headerType}
        title={headerTitle}
        onPressAction={backActionButton}
        basketEnabled={false}
        terminalEnabled={false}
        searchEnabled={false}
      />
    )}
    <IllustratedPage picture={check3DPng} size={128} title={title} text={description}>
      <Button.Primary title={labelButton} onPress={() => actionButton()} />
      {children}
    </IllustratedPage>
  </>
);
