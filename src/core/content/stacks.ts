/** Pages and products live in one of two stacks, each with its own path. */
export const ContentStacks = {
  CCV2: '/v1/core-content-v2',
  /** The products of television over the internet. */
  ZELT: 'zelt-content',
} as const;

export type StackPath = (typeof ContentStacks)[keyof typeof ContentStacks];

/** Screens name their stack by a word: "zelt", or any other for the core stack. */
export const getStackPath = (word?: string): StackPath =>
  word === 'zelt' ? ContentStacks.ZELT : ContentStacks.CCV2;
