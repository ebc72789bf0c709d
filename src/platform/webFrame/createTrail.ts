export type Move = 'push' | 'replace' | 'reload' | 'traverse';

/** The pages through which a frame has come, the open one last. */
export function createTrail() {
  const pages: string[] = [];
  return {
    getOpen: () => pages.at(-1),
    getPrevious: () => pages.at(-2),
    arrive(url: string, move: Move) {
      if (move === 'traverse' && url === pages.at(-2)) return void pages.pop();
      if (move === 'replace' || move === 'reload' || url === pages.at(-1)) pages.pop();
      pages.push(url);
    },
  };
}
