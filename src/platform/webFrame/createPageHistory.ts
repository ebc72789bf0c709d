export type Move = 'push' | 'replace' | 'reload' | 'traverse';

/** The pages that a frame has shown, the open one last. */
export function createPageHistory() {
  const pages: { url: string; scrollY: number }[] = [];
  const getOpen = () => pages.at(-1)?.url;
  const getPrevious = () => pages.at(-2)?.url;

  return {
    getOpen,
    getPrevious,
    /** Returns how far down the open page the customer was when they last left it. */
    getScrollY: () => pages.at(-1)?.scrollY ?? 0,
    saveScrollY(scrollY: number) {
      const open = pages.at(-1);
      if (open) open.scrollY = scrollY;
    },
    add(url: string, move: Move) {
      // The browser's Back can skip pages that have no entry in its own history.
      const index = pages.slice(0, -1).findLastIndex((page) => page.url === url);
      if (move === 'traverse' && index >= 0) return void pages.splice(index + 1);
      if (move === 'replace' || move === 'reload' || url === getOpen()) pages.pop();
      pages.push({ url, scrollY: 0 });
    },
  };
}
