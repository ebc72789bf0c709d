import { useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';

/**
 * Browsers keep visible content in place by themselves, except while a page is at its very top. So
 * this only handles new rows there. With a notice at the top, they push down what is below them.
 */
export function useKeepPlace(hasNotice: boolean) {
  const ref = useRef<ScrollView>(null);

  useEffect(() => {
    if (hasNotice) return;
    const page: unknown = ref.current;
    const content = page instanceof HTMLElement && page.firstElementChild;
    if (!content) return;
    const findFirstRow = () => content.children[1] as HTMLElement | undefined;
    let firstRow = findFirstRow();
    const changes = new MutationObserver(() => {
      const previous = firstRow;
      firstRow = findFirstRow();
      if (page.scrollTop === 0 && firstRow && previous?.isConnected)
        page.scrollTop = previous.offsetTop - firstRow.offsetTop;
    });
    changes.observe(content, { childList: true });
    return () => changes.disconnect();
  }, [hasNotice]);

  return { ref };
}
