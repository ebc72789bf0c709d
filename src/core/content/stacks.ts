/** The content service has two stacks of pages and products, each with its own path. */
export const ContentStacks = {
  CCV2: '/v1/core-content-v2',
  /** Products of the internet TV service. */
  ZELT: 'zelt-content',
} as const;

export type StackPath = (typeof ContentStacks)[keyof typeof ContentStacks];

/**
 * Returns the path of a content stack. "zelt", which a screen can pass as its `stack` parameter,
 * selects the stack for internet TV. Anything else selects the core stack.
 */
export const getStackPath = (word?: string): StackPath =>
  word === 'zelt' ? ContentStacks.ZELT : ContentStacks.CCV2;
