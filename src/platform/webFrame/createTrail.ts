export type Move = 'push' | 'replace' | 'reload' | 'traverse';

/** The pages through which a frame has come, the open one last. */
export function createTrail() {
  const pages: { url: string; scrollY: number }[] = [];
  const getOpen = () => pages.at(-1)?.url;
  const getPrevious = () => pages.at(-2)?.url;

  return {
    getOpen,
    getPrevious,
    /** How far down the open page the customer was when they last left it. */
    getPlace: () => pages.at(-1)?.scrollY ?? 0,
    markPlace(scrollY: number) {
      const open = pages.at(-1);
      if (open) open.scrollY = scrollY;
    },
    arrive(url: string, move: Move) {
      if (move === 'traverse' && url === getPrevious()) return void pages.pop();
      if (move === 'replace' || move === 'reload' || url === getOpen()) pages.pop();
      pages.push({ url, scrollY: 0 });
    },
  };
}
