import { gridUnits } from '@/components/tokens/gridUnits';
import { ScrollingPage } from '../ScrollingPage';
import { faqContent } from './faqContent';
import { ItemFaq } from './ItemFaq';

export const Faqs = () => (
  <ScrollingPage gap={gridUnits(1)}>
    {faqContent.data
      .flatMap(({ faqs }) => faqs)
      .map((entry) => (
        <ItemFaq key={entry.faq} faq={entry} />
      ))}
  </ScrollingPage>
);
