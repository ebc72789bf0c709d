/** Tools that compare a button's words with its label would run two of its texts into one word. */
export const LineEnd = () => <br hidden />;
