/*
 * Joins the questions of all groups into one list without group titles; each `faq` text is a key
 * and must be unique.
 */
import { gridUnits } from '@/components/tokens/gridUnits';
import { faqContent } from '@/texts/faqContent';
import { ScrollingPage } from '../ScrollingPage';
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
