import { useState, type ReactNode } from 'react';
import { HeaderType, MarketplaceHeader } from '@/components/marketplace/MarketplaceHeader';
import { AskToBackModal } from '@/components/terminal/AskToBackModal';

interface RegistrationFrameProps {
  title: string;
  onLeave: () => void;
  /** Gets what opens the leave confirmation. */
  children: (askToLeave: () => void) => ReactNode;
}

/** The header of a registration form, whose arrow always asks first. */
export function RegistrationFrame({ title, onLeave, children }: RegistrationFrameProps) {
  const [isAsking, setAsking] = useState(false);
  const ask = () => setAsking(true);
  return (
    <>
      <MarketplaceHeader
        type={HeaderType.REGISTER_BUSINESS_FLOW}
        title={title}
        onPressAction={ask}
        basketEnabled={false}
        terminalEnabled
      />
      {children(ask)}
      <AskToBackModal
        visible={isAsking}
        onClose={() => setAsking(false)}
        onContinue={() => {
          setAsking(false);
          onLeave();
        }}
      />
    </>
  );
}
