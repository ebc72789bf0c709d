/** The content service has two stacks of pages and products, each with its own path. */
export const ContentStacks = {
  CCV2: '/v1/core-content-v2',
  /** Products of the internet TV service. */
  ZELT: 'zelt-content',
} as const;

export type StackPath = (typeof ContentStacks)[keyof typeof ContentStacks];

/**
 * Returns the path for a screen's `stack` parameter: "zelt", or anything else for the core stack.
 */
export const getStackPath = (word?: string): StackPath =>
  word === 'zelt' ? ContentStacks.ZELT : ContentStacks.CCV2;
