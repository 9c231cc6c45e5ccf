import { useEffect, useState } from 'react';
import { type FaqTheme, HelpCenter } from '@/core/backend/HelpCenter';

const inOrder = (themes: FaqTheme[]) =>
  themes.filter(({ topics }) => topics.length > 0).sort((one, other) => one.orderTheme - other.orderTheme);

/** The themes that are asked about most, of the model with this slug. */
export function useFaq(slug: string) {
  const [faq, setFaq] = useState<FaqTheme[]>([]);
  const [isLoading, setLoading] = useState(true);

  useEffect(() => {
    HelpCenter.getFaq(slug)
      .then((themes) => setFaq(inOrder(themes)))
      .catch(() => {})
      .finally(() => setLoading(false));
  }, [slug]);

  return { faq, isLoading };
}
